import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';

type Props = { speed: number; children: ReactNode };

/**
 * Moves its children from left to right across the parent, once every `speed` milliseconds. With 0,
 * they stay outside.
 */
export const Passing = ({ speed, children }: Props) => {
  const isStill = useReducedMotion();
  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        PASS.from,
        {
          animationName: PASS,
          animationDuration: isStill ? 0 : speed,
          animationIterationCount: 'infinite',
          animationTimingFunction: 'ease',
        },
      ]}
    >
      {children}
    </Animated.View>
  );
};

const PASS = {
  from: { transform: [{ translateX: '-100%' }] },
  to: { transform: [{ translateX: '100%' }] },
};
