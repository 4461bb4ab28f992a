import { IS_WEB } from '@korvane/platform';
import { RStyleSheet } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type GestureResponderEvent, Keyboard, View } from 'react-native';

/** Closes the keyboard when a touch starts where no control wants it. */
export const KeyboardDismiss = ({ children }: { children: ReactNode }) => (
  <View onStartShouldSetResponder={dismiss} style={styles.page}>
    {children}
  </View>
);

const dismiss = ({ target }: GestureResponderEvent) => {
  // In a browser a text field leaves its own touches to others.
  const isTyping = IS_WEB && (target as unknown) === document.activeElement;
  if (!isTyping) Keyboard.dismiss();
  return false;
};

const styles = RStyleSheet.create({ page: { flex: 1 } });
