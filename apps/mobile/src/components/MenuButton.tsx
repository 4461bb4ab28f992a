import { RStyleSheet, Touchable, useTheme } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { SHADOWS } from '../ui-kit/page-layout';

type Props = {
  onPress?: () => void;
  backgroundColor?: ColorValue;
  /** Over the lower right corner of what is below it, or in its place. */
  position?: 'absolute' | 'default';
  style?: StyleProp<ViewStyle>;
  /** What a screen reader calls it. */
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
};

/** A round button that floats over the page. */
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

/** The corner for buttons that float, in lengths of the design screen. */
export const ABSOLUTE_POSITION = { position: 'absolute', bottom: 16, right: 11 } as const;

const SIZE = 60;

/** What a page leaves free at its end, so that its last lines can be read beside no button. */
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
