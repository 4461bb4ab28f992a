import { isInLowPowerMode } from '@korvane/platform';
import { type Nullish, useDynamicEffect } from '@korvane/utils';
import { useMemo } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useChart } from '../../../store/selectors/settings';

const TIMING = { duration: 750, easing: Easing.out(Easing.exp) };

type Options = {
  animatable?: boolean;
  /** The outline that is drawn; the first, where a chart has several lines. */
  line: string | Nullish;
  timing?: typeof TIMING;
};

/** How far a chart's lines have come, from 0 to 1, since they were last replaced. */
export const useChartTransition = ({ animatable = true, line, timing = TIMING }: Options) => {
  const transition = useSharedValue(1);
  const { animation } = useChart();
  // A chart that moves goes on doing so: the device is asked at these moments alone.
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
