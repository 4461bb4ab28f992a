import type { ReactNode } from 'react';
import { View } from 'react-native';

type Props = { speed: number; children: ReactNode };

/** Turns its child without end, once in `speed` milliseconds; the page's style sheet moves it. */
export const Turning = ({ speed, children }: Props) => {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const style: object = {
    animationDuration: `${isStill ? 2 * speed : speed}ms`,
    animationIterationCount: 'infinite',
    animationKeyframes: isStill
      ? { '50%': { opacity: 0.4 } }
      : { to: { transform: 'rotate(360deg)' } },
    animationTimingFunction: 'linear',
  };
  return <View style={style}>{children}</View>;
};
