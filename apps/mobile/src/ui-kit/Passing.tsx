import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { speed: number; children: ReactNode };

/**
 * Passes over its frame from left to right, once in `speed` milliseconds; 0 leaves it outside. The
 * page's style sheet moves it, so that the first screens need no library for it.
 */
export const Passing = ({ speed, children }: Props) => {
  const isStill = speed === 0 || matchMedia('(prefers-reduced-motion: reduce)').matches;
  const pace: object = { animationDuration: `${speed}ms` };
  return (
    <View style={[StyleSheet.absoluteFill, styles.outside, !isStill && [styles.passing, pace]]}>
      {children}
    </View>
  );
};

const PASS: object = {
  animationIterationCount: 'infinite',
  animationKeyframes: { to: { transform: 'translateX(100%)' } },
  animationTimingFunction: 'ease',
};

const styles = StyleSheet.create({
  outside: { transform: [{ translateX: '-100%' }] },
  passing: PASS,
});
