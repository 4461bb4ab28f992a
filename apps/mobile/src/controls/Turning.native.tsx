import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

type Props = { speed: number; children: ReactNode };

/**
 * Turns its child without end, once every `speed` milliseconds. The animation runs outside of the
 * JavaScript thread.
 */
export const Turning = ({ speed, children }: Props) => {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    turn.setValue(0);
    const animation = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: speed,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    animation.start();
    return () => animation.stop();
  }, [turn, speed]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={{ transform: [{ rotate }] }}>{children}</Animated.View>;
};
