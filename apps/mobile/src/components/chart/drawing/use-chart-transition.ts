import { isInLowPowerMode } from '@korvane/platform';
import { type Nullish, useDynamicEffect } from '@korvane/utils';
import { useMemo } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useChart } from '../../../store/selectors/settings';

const TIMING = { duration: 750, easing: Easing.out(Easing.exp) };

type Options = {
  animatable?: boolean;
  /** The path that is drawn; the first one if a chart has several lines. */
  line: string | Nullish;
  timing?: typeof TIMING;
};

/** Progress, from 0 to 1, of the animation that runs when a chart's lines are replaced. */
export const useChartTransition = ({ animatable = true, line, timing = TIMING }: Options) => {
  const transition = useSharedValue(1);
  const { animation } = useChart();
  // Low-power mode isn't read again later, so that it can't stop an animation halfway.
  const isAnimationEnabled = useMemo(
    () => animation && animatable && !isInLowPowerMode(),
    [animation, animatable],
  );

  useDynamicEffect(() => {
    if (!isAnimationEnabled || !line) return;
    transition.set(0);
    transition.set(withTiming(1, timing));
  }, [line]);

  return { isAnimationEnabled, transition };
};
