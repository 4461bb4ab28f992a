import { type ReactNode, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { measureKeyboard, watchKeyboard } from '../../../../controls/browser-keyboard';
import { isPageLowered, KEYBOARD_HEIGHT, watchPageHeight } from './lowered-page';

type Props = {
  /** Called with whether the keyboard is open. */
  children: (isTyping: boolean) => ReactNode;
};

/** Keeps its content above the keyboard. */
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
