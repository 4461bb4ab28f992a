import { Touchable } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

/** A text in a header that can be pressed. It is as high as an icon, so that a finger hits it. */
export const HeaderTextButton = ({ style, ...props }: ComponentProps<typeof Touchable>) => (
  <Touchable accessibilityRole="button" hitSlop={12} {...props} style={[styles.button, style]} />
);

// With `hitSlop`, at least 44 points on each phone. So this isn't made smaller on small ones.
const styles = StyleSheet.create({ button: { justifyContent: 'center', minHeight: 24 } });
