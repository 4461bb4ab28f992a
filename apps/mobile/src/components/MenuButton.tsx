import { RStyleSheet, Touchable, useTheme } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { SHADOWS } from '../controls/page-layout';

type Props = {
  onPress?: () => void;
  backgroundColor?: ColorValue;
  /** Whether it floats in the lower right corner of the parent. */
  position?: 'absolute' | 'default';
  style?: StyleProp<ViewStyle>;
  /** Label for screen readers. */
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
};

/** A round button with a shadow. */
export const MenuButton = ({ backgroundColor, position = 'default', style, ...props }: Props) => {
  const { palette } = useTheme();
  return (
    <Touchable
      {...props}
      accessibilityRole="button"
      style={[
        styles.button,
        SHADOWS.LOW,
        { backgroundColor: backgroundColor ?? palette.commonActionColor },
        position === 'absolute' && [styles.corner, { zIndex: 1 }],
        style,
      ]}
    />
  );
};

/** Position of floating buttons, in lengths of the design screen. */
export const ABSOLUTE_POSITION = { position: 'absolute', bottom: 16, right: 11 } as const;

const SIZE = 60;

/** Space at the end of a page, so that the button doesn't cover the last lines. */
export const ROOM_BELOW = SIZE + 2 * ABSOLUTE_POSITION.bottom;

const styles = RStyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: 100,
  },
  corner: ABSOLUTE_POSITION,
});
