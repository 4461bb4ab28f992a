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
    document.addEventListener('keydown', handOn);
    return () => document.removeEventListener('keydown', handOn);
  }, [editor]);

/** Many keyboards write an @ with a key that some systems report as Control. */
const isShortcut = (event: KeyboardEvent) =>
  (event.ctrlKey || event.metaKey) && !event.getModifierState('AltGraph');
