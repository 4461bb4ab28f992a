/*
 * Draws two offset bars as decoration, hidden from screen readers. In the view box of 34 by 14,
 * the second bar starts at 10 and is 24 wide, so it ends at the right edge.
 */
import { px2dp, useTheme } from '@korvane/ui-kit';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Rect } from 'react-native-svg';

type Props = { width?: number; height?: number; style?: StyleProp<ViewStyle> };

/** Two gray bars between the logos of Korvane and the broker. */
export const Equality = ({ width = 34, height = 14, style }: Props) => {
  const { palette } = useTheme();
  return (
    <Svg aria-hidden height={px2dp(height)} style={style} viewBox="0 0 34 14" width={px2dp(width)}>
      <Rect fill={palette.skeletonBg} height={4} rx={2} width={24} />
      <Rect fill={palette.skeletonBg} height={4} rx={2} width={24} x={10} y={10} />
    </Svg>
  );
};
