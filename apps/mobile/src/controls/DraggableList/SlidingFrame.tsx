import type { ComponentProps } from 'react';
import Animated, { LinearTransition } from 'react-native-reanimated';

const SLIDE = LinearTransition.duration(150);

/** The frame of a row. It slides to its new position when rows change places. */
export const SlidingFrame = (props: ComponentProps<typeof Animated.View>) => (
  <Animated.View layout={SLIDE} {...props} />
);
