import { px2dp, px2dpH, px2dpW } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Circle, Rect, Svg } from 'react-native-svg';
import { Skeleton } from '../../../ui-kit/Skeleton';

const WIDTH = 350;
const HEIGHT = 113;
/** Place and width of each line of text, on the design screen. */
const BARS = [
  [64, 25, 64],
  [63, 41, 48],
  [16, 60, 311],
  [16, 76, 212],
] as const;

/** The outline of an advertisement that is on its way. */
export const BannerSkeleton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Skeleton>
      {({ color }) => (
        <Svg height={px2dpH(HEIGHT)} width={px2dpW(WIDTH)}>
          <Circle cx={px2dpW(36)} cy={px2dpH(39)} fill={color} r={px2dp(20)} />
          {BARS.map(([x, y, width]) => (
            <Rect
              fill={color}
              height={px2dpH(12)}
              key={y}
              rx={px2dp(6)}
              width={px2dpW(width)}
              x={px2dpW(x)}
              y={px2dpH(y)}
            />
          ))}
          <Rect
            fill="none"
            height={px2dpH(HEIGHT - 2)}
            rx={px2dp(5.5)}
            stroke={color}
            width={px2dpW(WIDTH - 2)}
            x={px2dpW(0.5)}
            y={px2dpH(0.5)}
          />
        </Svg>
      )}
    </Skeleton>
  </View>
);
