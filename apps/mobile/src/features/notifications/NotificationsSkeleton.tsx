/*
 * Draws a placeholder of two sections with three rows each, in the colour that Skeleton hands to
 * its child function. Horizontal design positions go through px2dpW and vertical ones through
 * px2dpH.
 */
import { px2dp, px2dpH, px2dpW } from '@korvane/ui-kit';
import { Dimensions, ScrollView } from 'react-native';
import { Circle, G, Line, Rect, Svg } from 'react-native-svg';
import { Skeleton } from '../../controls/Skeleton';

/**
 * Read once when the module loads, so a later change of the window's size doesn't reach the
 * outline.
 */
const SCREEN = Dimensions.get('window');

/** Vertical positions on the design screen. */
const LINES = [36, 324];
/**
 * Upper edges of the title bars.
 */
const TITLES = [0, 288];
/**
 * Centres of the circles. The row at 80 has bars from 66 to 78 and from 82 to 94.
 */
const ROWS = [80, 154, 228, 368, 442, 516];

/** The outline of the notifications while they load. */
export const NotificationsSkeleton = () => (
  <ScrollView aria-busy showsVerticalScrollIndicator={false}>
    <Skeleton>
      {({ color }) => (
        <Svg height={SCREEN.height} width={SCREEN.width}>
          <G fill={color}>
            {LINES.map((y) => (
              <Line
                key={y}
                stroke={color}
                strokeWidth={px2dp(8)}
                x1={0}
                x2={SCREEN.width}
                y1={px2dpH(y)}
                y2={px2dpH(y)}
              />
            ))}
            {TITLES.map((y) => (
              <Rect key={y} {...getBar(16, y, 48)} />
            ))}
            {ROWS.map((y) => (
              <G key={y}>
                <Circle cx={px2dpW(36)} cy={px2dpH(y)} r={px2dp(20)} />
                <Rect {...getBar(64, y - 14, 295)} />
                <Rect {...getBar(64, y + 2, 239)} />
              </G>
            ))}
          </G>
        </Svg>
      )}
    </Skeleton>
  </ScrollView>
);

/**
 * The corner radius of 6 is half the height of 12, which makes the ends round.
 */
const getBar = (x: number, y: number, width: number) => ({
  x: px2dpW(x),
  y: px2dpH(y),
  width: px2dpW(width),
  height: px2dpH(12),
  rx: px2dp(6),
});
