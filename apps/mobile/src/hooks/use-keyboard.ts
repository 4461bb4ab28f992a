import { useSyncExternalStore } from 'react';
import { measureKeyboard, watchKeyboard } from '../ui-kit/browser-keyboard';
import { CLOSED, type KeyboardState } from './keyboard-state';

let state = CLOSED;
let isEditorFocused = false;
const listeners = new Set<() => void>();

const isTextField = (element: Element | null) =>
  element instanceof HTMLTextAreaElement ||
  (element instanceof HTMLInputElement && element.type !== 'checkbox');

const update = () => {
  const isOpen = isEditorFocused || isTextField(document.activeElement);
  const height = isOpen ? Math.round(measureKeyboard() ?? 0) : 0;
  if (isOpen === state.isOpen && height === state.height) return;
  state = { isOpen, height, lastHeight: height || state.lastHeight };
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
  // Between two fields nothing has the focus for a moment.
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
 * A computer has no keyboard that opens. It counts as open while a text field has the focus, and takes
 * no room; that of a phone covers the end of the page.
 */
export const useKeyboard = (): KeyboardState => useSyncExternalStore(watch, () => state);

/** A page inside of this one, such as the editor's, has its own focus and must tell of it. */
export const tellEditorFocus = (isFocused: boolean) => {
  isEditorFocused = isFocused;
  update();
};
