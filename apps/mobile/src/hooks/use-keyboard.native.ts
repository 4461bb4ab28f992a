import { useSyncExternalStore } from 'react';
import { useCoveredHeight, watchDeviceKeyboard } from '../controls/device-keyboard';
import type { KeyboardState } from './keyboard-state';

let reported: number | undefined;
const listeners = new Set<() => void>();

watchDeviceKeyboard((height) => {
  reported = height;
  for (const tell of listeners) tell();
});

const watch = (tell: () => void) => {
  listeners.add(tell);
  return () => void listeners.delete(tell);
};

/** Whether the keyboard is open, and its height. */
export const useKeyboard = (): KeyboardState => {
  const height = useSyncExternalStore(watch, () => reported);
  return { isOpen: height !== undefined, height: useCoveredHeight(height) };
};

/** Does nothing: phones also report the keyboard when it is opened by a web page. */
export const tellEditorFocus = (_isFocused: boolean) => {};
