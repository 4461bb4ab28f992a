import type { ComponentProps } from 'react';
import Animated, { LinearTransition } from 'react-native-reanimated';

const SLIDE = LinearTransition.duration(150);

type Props = ComponentProps<typeof Animated.View> & {
  cellKey?: string;
  index?: number;
  item?: unknown;
};

/** Where a list keeps a row; it slides when others make room. */
export const Cell = ({ cellKey, index, item, ...props }: Props) => (
  <Animated.View layout={SLIDE} {...props} />
);
