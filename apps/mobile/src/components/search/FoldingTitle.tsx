import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useLayout } from '../../ui-kit/use-layout';

type Props = { isShown: boolean; children: ReactNode };

const DURATION = 300;

/** Makes room for what is below it, and takes it back. */
export const FoldingTitle = ({ isShown, children }: Props) => {
  const [{ height }, measure] = useLayout({ ignore: ['x', 'y', 'width'] });
  const isStill = useReducedMotion();
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={{
        overflow: 'hidden',
        opacity: isShown ? 1 : 0,
        // Until it's measured, it is as high as it likes.
        height: isShown ? height || undefined : 0,
        transitionProperty: ['height', 'opacity'],
        transitionDuration: isStill ? 0 : DURATION,
      }}
    >
      <View onLayout={measure}>{children}</View>
    </Animated.View>
  );
};
