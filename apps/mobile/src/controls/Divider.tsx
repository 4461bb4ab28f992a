/*
 * Draws a plain colored bar whose `size` sets its height, or its width if it is vertical; `style`
 * comes last and can override the rest.
 */
import { px2dp, useTheme } from '@korvane/ui-kit';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  /** The thickness, in units of the design screen. */
  size?: number;
  color?: ColorValue;
  vertical?: boolean;
  round?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * `SIZES` is declared below, which works because defaults are evaluated on each call, after the
 * module has loaded.
 */
const Line = ({ size = SIZES.SMALL, color, vertical = false, round = false, style }: Props) => {
  const { palette } = useTheme();
  const thickness = px2dp(size);
  return (
    <View
      style={[
        vertical ? { width: thickness } : { height: thickness },
        { backgroundColor: color ?? palette.divider },
        round && { borderRadius: px2dp(50) },
        style,
      ]}
    />
  );
};

const SIZES = { SMALL: 1, MEDIUM: 5, BIG: 8 } as const;

export const Divider = Object.assign(Line, { SIZES });
