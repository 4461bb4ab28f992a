import { px2dp, px2dpW } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Circle, Rect, Svg } from 'react-native-svg';
import { Skeleton } from '../../../controls/Skeleton';

/** Height of a banner and of its skeleton. */
export const BANNER_HEIGHT = 122;
const WIDTH = 343;
/** x, y and width of each line of text, on the design screen. */
const BARS = [
  [64, 25, 64],
  [63, 41, 48],
  [16, 70, 270],
  [16, 88, 212],
] as const;

/** Placeholder of a banner that is loading. */
export const BannerSkeleton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Skeleton>
      {({ color }) => (
        <Svg height={px2dp(BANNER_HEIGHT)} width={px2dpW(WIDTH)}>
          <Circle cx={px2dpW(36)} cy={px2dp(36)} fill={color} r={px2dp(20)} />
          {BARS.map(([x, y, width]) => (
            <Rect
              fill={color}
              height={px2dp(12)}
              key={y}
              rx={px2dp(6)}
              width={px2dpW(width)}
              x={px2dpW(x)}
              y={px2dp(y)}
            />
          ))}
          <Rect
            fill="none"
            height={px2dp(BANNER_HEIGHT - 1)}
            rx={px2dp(5.5)}
            stroke={color}
            width={px2dpW(WIDTH - 1)}
            x={px2dpW(0.5)}
            y={px2dp(0.5)}
          />
        </Svg>
      )}
    </Skeleton>
  </View>
);
