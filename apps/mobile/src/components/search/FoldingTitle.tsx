import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { useLayout } from '../../controls/use-layout';

type Props = { isShown: boolean; children: ReactNode };

const FOLD_DURATION_MS = 300;
/** Longer than a tap. */
const UNFOLD_DELAY_MS = 200;

/** A title that collapses while it isn't shown, so that the content below moves up. */
export const FoldingTitle = ({ isShown, children }: Props) => {
  const [{ height }, measure] = useLayout({ ignore: ['x', 'y', 'width'] });
  const isStill = useReducedMotion();
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={{
        overflow: 'hidden',
        opacity: isShown ? 1 : 0,
        // Uses the natural height until it has been measured.
        height: isShown ? height || undefined : 0,
        transitionProperty: ['height', 'opacity'],
        transitionDuration: isStill ? 0 : FOLD_DURATION_MS,
        // A touch beside the search field closes the keyboard and unfolds the title. If that moved
        // the content at once, browsers would press what has come under the finger.
        transitionDelay: isShown ? UNFOLD_DELAY_MS : 0,
      }}
    >
      <View onLayout={measure}>{children}</View>
    </Animated.View>
  );
};
