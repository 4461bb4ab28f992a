/*
 * Animates the width of a progress bar's fill with Reanimated, through a shared value, so that the
 * steps of an animation need no render.
 */
import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import type { FillProps } from './fill-props';

const EASE_IN_OUT = Easing.bezier(0.78, 0.14, 0.15, 0.86);

export const Fill = ({ start, percent, duration, isSteady, style }: FillProps) => {
  const shown = useSharedValue(start);
  const widthStyle = useAnimatedStyle(() => ({ width: `${shown.get()}%` }));

  // Runs after the first render too: from a `start` of 0, the fill moves to 30 at once.
  useEffect(() => {
    shown.set(withTiming(percent, { duration, easing: isSteady ? Easing.linear : EASE_IN_OUT }));
  }, [shown, percent, duration, isSteady]);

  return <Animated.View style={[style, widthStyle]} />;
};
