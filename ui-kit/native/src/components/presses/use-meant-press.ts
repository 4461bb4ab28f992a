import type { GestureResponderEvent } from 'react-native';
import { usePressCheck } from './use-press-check';

type Listener = (event: GestureResponderEvent) => void;

type Options = {
  onPress?: Listener;
  onPressIn?: Listener;
  pressGroup?: string;
};

/** Returns handlers that ignore presses which weren't meant for this control. */
export const useMeantPress = ({ onPress, onPressIn, pressGroup }: Options) => {
  const { begin, isMeant } = usePressCheck(pressGroup);
  return {
    onPressIn: (event: GestureResponderEvent) => {
      begin(event);
      onPressIn?.(event);
    },
    onPress:
      onPress &&
      ((event: GestureResponderEvent) => {
        if (isMeant(event)) onPress(event);
        // Keeps the browser from following a link.
        else event.preventDefault();
      }),
  };
};
