import { useSyncExternalStore } from 'react';
import { watchDeviceKeyboard } from '../controls/device-keyboard';
import { CLOSED, type KeyboardState } from './keyboard-state';

let state = CLOSED;
const listeners = new Set<() => void>();

watchDeviceKeyboard((height) => {
  state = {
    isOpen: height !== undefined,
    height: height ?? 0,
    lastHeight: height || state.lastHeight,
  };
  for (const tell of listeners) tell();
});

const watch = (tell: () => void) => {
  listeners.add(tell);
  return () => void listeners.delete(tell);
};

/** Whether the keyboard is open, and its height. */
export const useKeyboard = (): KeyboardState => useSyncExternalStore(watch, () => state);

/** Does nothing: phones also report the keyboard when it is opened by a web page. */
export const tellEditorFocus = (_isFocused: boolean) => {};
