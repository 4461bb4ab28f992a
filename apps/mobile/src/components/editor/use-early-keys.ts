import { useEffect } from 'react';
import type { EditorBridge } from './editor-bridge';

/** Passes keys to the page that the user pressed before the page had the focus. */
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
     * Chromium runs the page in its own process. Shortly after that has started, this window can
     * still get the keys, although the frame has the focus and shows a caret. Single letters could
     * be passed on, but words that a keyboard composes would be lost. So the frame is focused
     * again.
     */
    const returnKeyboard = () => {
      if (!editor.isWriting()) return;
      // Waits for the current change of focus, which would otherwise compete with this one.
      setTimeout(() => {
        const { activeElement } = document;
        if (!(activeElement instanceof HTMLIFrameElement)) return;
        // After `contentWindow.focus()`, the frame wouldn't be the active element next time.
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

/** Whether no other element uses the key. The title of a new screen has the focus at first. */
const isAstray = (target: EventTarget | null) =>
  target === document.body ||
  target instanceof HTMLIFrameElement ||
  target instanceof HTMLHeadingElement;

/** AltGr types an @ on many keyboards, but some systems report it as Control. */
const isShortcut = (event: KeyboardEvent) =>
  (event.ctrlKey || event.metaKey) && !event.getModifierState('AltGraph');
