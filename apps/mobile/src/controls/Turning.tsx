import { browserStyle } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { speed: number; children: ReactNode };

/** Turns its child without end, once every `speed` milliseconds, with a CSS animation. */
export const Turning = ({ speed, children }: Props) => {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  const duration = browserStyle({ animationDuration: `${isStill ? 2 * speed : speed}ms` });
  return <View style={[isStill ? styles.fading : styles.turning, duration]}>{children}</View>;
};

const ENDLESS = { animationIterationCount: 'infinite', animationTimingFunction: 'linear' };

// Keyframes only work in a style sheet, not as inline styles.
const styles = StyleSheet.create({
  fading: browserStyle({ ...ENDLESS, animationKeyframes: { '50%': { opacity: 0.4 } } }),
  turning: browserStyle({
    ...ENDLESS,
    animationKeyframes: { to: { transform: 'rotate(360deg)' } },
  }),
});
