import { useEffect } from 'react';
import type { EditorBridge } from './editor-bridge';

/** Hands the page the keys that were meant for it, and came before it had the focus. */
export const useEarlyKeys = (editor: EditorBridge) =>
  useEffect(() => {
    const handOn = (event: KeyboardEvent) => {
      const { key, target } = event;
      const isAstray = target === document.body || target instanceof HTMLIFrameElement;
      if (!isAstray || !editor.isWriting() || isShortcut(event)) return;
      if (key.length > 1 && key !== 'Enter' && key !== 'Backspace') return;
      event.preventDefault();
      editor.handOn(key);
    };
    /**
     * Chromium runs the page in a process of its own, and while that begins, the keyboard can fall
     * back to this window, although the frame has the focus and shows a caret. Letters could be
     * handed on, but not the words that a keyboard composes: those would be lost.
     */
    const returnKeyboard = () => {
      if (!editor.isWriting()) return;
      // Whatever moves the focus is done by then. Sooner, the two would go on to contend for it.
      setTimeout(() => {
        const { activeElement } = document;
        if (activeElement instanceof HTMLIFrameElement) activeElement.contentWindow?.focus();
      });
    };
    document.addEventListener('keydown', handOn);
    window.addEventListener('focus', returnKeyboard);
    return () => {
      document.removeEventListener('keydown', handOn);
      window.removeEventListener('focus', returnKeyboard);
    };
  }, [editor]);

/** Many keyboards write an @ with a key that some systems report as Control. */
const isShortcut = (event: KeyboardEvent) =>
  (event.ctrlKey || event.metaKey) && !event.getModifierState('AltGraph');
