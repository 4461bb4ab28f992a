import { useEffect } from 'react';
import type { EditorBridge } from './editor-bridge';

/** Hands the page the keys that were meant for it, and came before it had the focus. */
export const useEarlyKeys = (editor: EditorBridge) =>
  useEffect(() => {
    const handOn = (event: KeyboardEvent) => {
      const { key, target } = event;
      if (!isAstray(target) || !editor.isWriting() || isShortcut(event)) return;
      if (key.length > 1 && key !== 'Enter' && key !== 'Backspace') return;
      event.preventDefault();
      editor.handOn(key);
    };
    /**
     * Chromium runs the page in a process of its own. For a moment after that has begun, the keyboard
     * can fall back to this window, although the frame has the focus and shows a caret. Letters could
     * be handed on, but not the words that a keyboard composes: those would be lost.
     */
    const returnKeyboard = () => {
      if (!editor.isWriting()) return;
      // Whatever moves the focus is done by then. Sooner, the two would go on to contend for it.
      setTimeout(() => {
        const { activeElement } = document;
        if (!(activeElement instanceof HTMLIFrameElement)) return;
        // Focused by its window, the frame wouldn't be the active element when this happens again.
        activeElement.blur();
        activeElement.focus();
      });
    };
    document.addEventListener('keydown', handOn);
    window.addEventListener('focus', returnKeyboard);
    return () => {
      document.removeEventListener('keydown', handOn);
      window.removeEventListener('focus', returnKeyboard);
    };
  }, [editor]);

/** Where nothing else takes them. The title of a screen has the focus until something asks for it. */
const isAstray = (target: EventTarget | null) =>
  target === document.body ||
  target instanceof HTMLIFrameElement ||
  target instanceof HTMLHeadingElement;

/** Many keyboards write an @ with a key that some systems report as Control. */
const isShortcut = (event: KeyboardEvent) =>
  (event.ctrlKey || event.metaKey) && !event.getModifierState('AltGraph');
