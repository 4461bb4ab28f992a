import { type ReactNode, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { measureKeyboard, watchKeyboard } from '../../../../ui-kit/browser-keyboard';

type Props = {
  /** Told whether the keyboard is open. */
  children: (isTyping: boolean) => ReactNode;
};

/** Ends where the keyboard begins. */
export const AboveKeyboard = ({ children }: Props) => {
  const covered = useSyncExternalStore(watchKeyboard, measure);
  return (
    <View style={{ flex: 1, paddingBottom: covered }}>{children(covered > KEYBOARD_HEIGHT)}</View>
  );
};

/** At least; what is lower is one of the browser's own bars. */
const KEYBOARD_HEIGHT = 150;

const measure = () => Math.round(measureKeyboard() ?? 0);
