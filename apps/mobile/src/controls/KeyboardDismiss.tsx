import { IS_WEB } from '@korvane/platform';
import { RStyleSheet, toElement } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type GestureResponderEvent, Keyboard, View } from 'react-native';

/** Closes the keyboard when the user touches a place without a control. */
export const KeyboardDismiss = ({ children }: { children: ReactNode }) => (
  <View onStartShouldSetResponder={dismiss} style={styles.page}>
    {children}
  </View>
);

const dismiss = ({ target }: GestureResponderEvent) => {
  // In browsers, touches of the focused text field arrive here as well.
  const isTyping = IS_WEB && toElement(target) === document.activeElement;
  if (!isTyping) Keyboard.dismiss();
  return false;
};

const styles = RStyleSheet.create({ page: { flex: 1 } });
