import { createDynamicStyles } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export type LogoSize = 'small' | 'large' | 'hero';

type Props = { size?: LogoSize; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** A round frame that cuts off whatever is larger. */
export const Logo = ({ size = 'small', style, children }: Props) => {
  const styles = useStyles();
  return <View style={[styles.frame, styles[size], style]}>{children}</View>;
};

const useStyles = createDynamicStyles(({ palette }) => ({
  frame: {
    alignItems: 'center',
    backgroundColor: palette.iconBackgroundPrimary,
    borderRadius: 100,
    flexDirection: 'row',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  small: { height: 24, width: 24 },
  large: { height: 40, width: 40 },
  hero: { height: 48, width: 48 },
}));
