import { px2dp } from '@korvane/ui-kit';
import { type ColorValue, View } from 'react-native';

type Props = { color: ColorValue; width: number; height: number };

/** The shape of a word, a number or a round picture in a `Skeleton`. */
export const SkeletonBar = ({ color, width, height }: Props) => (
  <View
    style={{
      width: px2dp(width),
      height: px2dp(height),
      borderRadius: px2dp(height / 2),
      backgroundColor: color,
    }}
  />
);
