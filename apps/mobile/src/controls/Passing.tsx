import { browserStyle } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { speed: number; children: ReactNode };

/**
 * Moves its children from left to right across the parent, once every `speed` milliseconds. With 0,
 * they stay outside. Uses a CSS animation, so that the first screens don't load an animation
 * library.
 */
export const Passing = ({ speed, children }: Props) => {
  const isStill = speed === 0 || matchMedia('(prefers-reduced-motion: reduce)').matches;
  const pace = browserStyle({ animationDuration: `${speed}ms` });
  return (
    <View style={[StyleSheet.absoluteFill, styles.outside, !isStill && [styles.passing, pace]]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  outside: { transform: [{ translateX: '-100%' }] },
  passing: browserStyle({
    animationIterationCount: 'infinite',
    animationKeyframes: { to: { transform: 'translateX(100%)' } },
    animationTimingFunction: 'ease',
  }),
});
