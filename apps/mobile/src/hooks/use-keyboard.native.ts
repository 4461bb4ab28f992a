import { IS_IOS } from '@korvane/platform';
import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { CLOSED, type KeyboardState } from './keyboard-state';

/** Only iOS tells beforehand, so that what stands on the keyboard rises with it. */
const [SHOW, HIDE] = IS_IOS
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const);

let state = CLOSED;
const listeners = new Set<() => void>();

const set = (next: KeyboardState) => {
  state = next;
  for (const tell of listeners) tell();
};

Keyboard.addListener(SHOW, ({ endCoordinates: { height } }) =>
  set({ isOpen: true, height, lastHeight: height }),
);
Keyboard.addListener(HIDE, () => set({ ...state, isOpen: false, height: 0 }));

const watch = (tell: () => void) => {
  listeners.add(tell);
  return () => void listeners.delete(tell);
};

/** Whether the keyboard is open, and how much of the screen it takes. */
export const useKeyboard = (): KeyboardState => useSyncExternalStore(watch, () => state);

/** A keyboard tells of itself, also when it writes into a web page. */
export const tellEditorFocus = (_isFocused: boolean) => {};
