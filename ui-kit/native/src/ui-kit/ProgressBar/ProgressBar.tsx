import { useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  type WithTimingConfig,
  withTiming,
} from 'react-native-reanimated';
import { getInitialPercent, getPercent } from './percent';
import { type ProgressBarColor, useProgressBarFilledStyles, useProgressBarStyles } from './styles';

type Props = {
  percent: number;
  /** What it measures. Screen readers pass over a bar without it: a text beside it says the same. */
  label?: string;
  color?: ProgressBarColor;
  /** Only the fill is seen. */
  transparent?: boolean;
  duration?: number;
  easing?: WithTimingConfig['easing'];
  style?: StyleProp<ViewStyle>;
  /** The bar fills up to its first value, or empties down to it with `reverse`. */
  initial?: boolean;
  reverse?: boolean;
  rounded?: boolean;
};

const DEFAULT_CONFIG = { duration: 300, easing: Easing.bezier(0.78, 0.14, 0.15, 0.86) };

export const ProgressBar = ({
  percent,
  label,
  color = 'default',
  transparent = false,
  duration,
  easing = DEFAULT_CONFIG.easing,
  style,
  initial = false,
  reverse = false,
  rounded = true,
}: Props) => {
  const styles = useProgressBarStyles();
  const filledStyle = useProgressBarFilledStyles(color);
  const animatedPercent = useSharedValue(getInitialPercent(percent, initial, reverse));
  const widthStyle = useAnimatedStyle(() => ({ width: `${animatedPercent.get()}%` }));

  useEffect(() => {
    const config = { duration: duration || DEFAULT_CONFIG.duration, easing };
    animatedPercent.set(withTiming(getPercent(percent), config));
  }, [animatedPercent, percent, duration, easing]);

  return (
    <View
      aria-hidden={!label}
      aria-label={label}
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(getPercent(percent))}
      role="progressbar"
      style={[styles.container, rounded && styles.round, transparent && styles.transparent, style]}
    >
      <Animated.View style={[styles.fill, rounded && styles.round, filledStyle, widthStyle]} />
    </View>
  );
};
