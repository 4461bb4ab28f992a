import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

type Action = (event: GestureResponderEvent) => void;

const LONG_PRESS_MS = 250;

/** Calls the first function for a long press, and the second one when that press ends. */
export const useLongPress = (onLongPress?: Action, onLongPressRelease?: Action) => {
  const isHeld = useRef(false);
  if (!onLongPress && !onLongPressRelease) return {};
  return {
    delayLongPress: LONG_PRESS_MS,
    onLongPress(event: GestureResponderEvent) {
      isHeld.current = true;
      onLongPress?.(event);
    },
    onPressOut(event: GestureResponderEvent) {
      if (isHeld.current) onLongPressRelease?.(event);
      isHeld.current = false;
    },
  };
};
