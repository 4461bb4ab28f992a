import { useSyncExternalStore } from 'react';
import { measureKeyboard, watchKeyboard } from '../controls/browser-keyboard';
import type { KeyboardState } from './keyboard-state';

let state: KeyboardState = { isOpen: false, height: 0 };
let isEditorFocused = false;
const listeners = new Set<() => void>();

const isTextField = (element: Element | null) =>
  element instanceof HTMLTextAreaElement ||
  (element instanceof HTMLInputElement && element.type !== 'checkbox');

const update = () => {
  const isOpen = isEditorFocused || isTextField(document.activeElement);
  const height = isOpen ? Math.round(measureKeyboard() ?? 0) : 0;
  if (isOpen === state.isOpen && height === state.height) return;
  state = { isOpen, height };
  for (const tell of listeners) tell();
};

let stop = () => {};

const watch = (tell: () => void) => {
  if (listeners.size === 0) stop = listen();
  listeners.add(tell);
  return () => {
    listeners.delete(tell);
    if (listeners.size === 0) stop();
  };
};

const listen = () => {
  const end = new AbortController();
  // While the focus moves from one field to another, no element has it for a moment.
  const updateSoon = () => setTimeout(update);
  document.addEventListener('focusin', update, { signal: end.signal });
  document.addEventListener('focusout', updateSoon, { signal: end.signal });
  const stopWatching = watchKeyboard(update);
  update();
  return () => {
    end.abort();
    stopWatching();
  };
};

/**
 * Whether the keyboard is open, and its height. In browsers, it counts as open while a text field
 * has the focus. On a computer, its height is 0.
 */
export const useKeyboard = (): KeyboardState => useSyncExternalStore(watch, () => state);

/**
 * Call it when the focus of a page in a frame changes, such as the editor's. This page can't see
 * that focus.
 */
export const tellEditorFocus = (isFocused: boolean) => {
  isEditorFocused = isFocused;
  update();
};
