import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { speed: number; children: ReactNode };

/** Turns its child without end, once in `speed` milliseconds; the page's style sheet moves it. */
export const Turning = ({ speed, children }: Props) => {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const duration: object = { animationDuration: `${isStill ? 2 * speed : speed}ms` };
  return <View style={[isStill ? styles.fading : styles.turning, duration]}>{children}</View>;
};

const animate = (animationKeyframes: object): object => ({
  animationIterationCount: 'infinite',
  animationKeyframes,
  animationTimingFunction: 'linear',
});

// Browsers know keyframes by the style sheet alone.
const styles = StyleSheet.create({
  fading: animate({ '50%': { opacity: 0.4 } }),
  turning: animate({ to: { transform: 'rotate(360deg)' } }),
});
