/*
 * Draws the ring around whatever children are put in its middle, and animates it from one value to
 * the next. A value becomes a fraction of the full ring, the effect moves the shared fraction
 * towards it, and the animated props turn it into a dash offset for ProgressCircle. The
 * screen-reader value jumps to the new value at once, while the arc follows over the duration.
 */
import { px2dp } from '@korvane/ui-kit';
import { applyAlpha, CoreColor } from '@korvane/ui-kit/constants';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnimatedProps, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { getCircumference, ProgressCircle, type RingLook } from './ProgressCircle';

type Props = Partial<RingLook> & {
  value: number;
  /** The value at which the animation starts. */
  initialValue?: number;
  /** The value of a full ring. */
  maxValue?: number;
  /** The duration of the animation and the delay before it, in milliseconds. */
  duration?: number;
  delay?: number;
  clockwise?: boolean;
  /** Where the ring starts, in degrees from the top. */
  rotation?: number;
  /** Rendered in the middle. */
  children?: ReactNode;
};

/** A progress ring. */
export const CircularProgress = ({
  value,
  initialValue = 0,
  maxValue = 100,
  radius = 60,
  duration = 500,
  delay = 0,
  clockwise = true,
  rotation = 0,
  activeStrokeColor = CoreColor.WHITE,
  inActiveStrokeColor = applyAlpha(CoreColor.GRAY_100, 0.2),
  children,
  ...look
}: Props) => {
  // The initial value counts on the first render only. Later values reach the ring through the
  // effect, so maxValue must not be 0 in either place.
  const fraction = useSharedValue(initialValue / maxValue);
  useEffect(() => {
    fraction.set(withDelay(delay, withTiming(value / maxValue, { duration })));
  }, [fraction, value, maxValue, duration, delay]);

  const circumference = getCircumference(radius);
  // The offset hides the part that isn't completed. With radius 60 the circumference is about 377,
  // so 25 of 100 gives 377 * 0.75 = 283 and leaves a quarter visible. A negative offset moves the
  // dash the other way round.
  const animatedCircleProps = useAnimatedProps(() => ({
    strokeDashoffset: circumference * (1 - fraction.get()) * (clockwise ? 1 : -1),
  }));
  const side = px2dp(radius * 2);
  return (
    <View
      aria-valuemax={maxValue}
      aria-valuenow={value}
      role="progressbar"
      style={{ width: side, height: side }}
    >
      <View style={{ transform: [{ rotate: `${rotation}deg` }] }}>
        <ProgressCircle
          {...look}
          activeStrokeColor={activeStrokeColor}
          animatedCircleProps={animatedCircleProps}
          inActiveStrokeColor={inActiveStrokeColor}
          radius={radius}
        />
      </View>
      <View style={styles.middle}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
