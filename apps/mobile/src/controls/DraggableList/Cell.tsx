import type { ComponentProps } from 'react';
import Animated, { LinearTransition } from 'react-native-reanimated';

const SLIDE = LinearTransition.duration(150);

type Props = ComponentProps<typeof Animated.View> & {
  cellKey?: string;
  index?: number;
  item?: unknown;
};

/** The wrapper of a row. It slides to its new position when rows change places. */
export const Cell = ({ cellKey, index, item, ...props }: Props) => (
  <Animated.View layout={SLIDE} {...props} />
);
