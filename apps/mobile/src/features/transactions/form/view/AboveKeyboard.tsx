import { type ReactNode, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { measureKeyboard, watchKeyboard } from '../../../../ui-kit/browser-keyboard';
import { isPageLowered, KEYBOARD_HEIGHT, watchPageHeight } from './lowered-page';

type Props = {
  /** Told whether the keyboard is open. */
  children: (isTyping: boolean) => ReactNode;
};

/** Ends where the keyboard begins. */
export const AboveKeyboard = ({ children }: Props) => {
  const covered = useSyncExternalStore(watchKeyboard, measure);
  const isLowered = useSyncExternalStore(watchPageHeight, isPageLowered);
  return (
    <View style={{ flex: 1, paddingBottom: covered }}>
      {children(isLowered || covered > KEYBOARD_HEIGHT)}
    </View>
  );
};

const measure = () => Math.round(measureKeyboard() ?? 0);
