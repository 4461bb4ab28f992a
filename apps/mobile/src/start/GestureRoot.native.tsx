import { noteTouch } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

export const GestureRoot = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView {...TOUCHES} style={{ flex: 1 }}>
    {children}
  </GestureHandlerRootView>
);

/** The types of React Native lack this property. */
const TOUCHES: object = {
  onTouchStartCapture: ({ nativeEvent }: GestureResponderEvent) => noteTouch(nativeEvent),
};
