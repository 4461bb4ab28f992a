import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

type Action = (event: GestureResponderEvent) => void;

const DELAY = 250;

/** For what lasts as long as something is held. A short press never ends what it hasn't begun. */
export const useLongPress = (onLongPress?: Action, onLongPressRelease?: Action) => {
  const isHeld = useRef(false);
  if (!onLongPress && !onLongPressRelease) return {};
  return {
    delayLongPress: DELAY,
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
