import { createDynamicStyles, px2dp } from '@korvane/ui-kit';
import { useState } from 'react';
import { type LayoutChangeEvent, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SHADOWS } from '../page-layout';
import { BaseToast } from './BaseToast';
import type { ShownToast } from './event-manager';
import { getAnimationPosition, getInitialPosition } from './placement';
import { useSlide } from './use-slide';

export type SlidingToastProps = {
  toast: ShownToast;
  /** Called when the toast has slid out. */
  onClosed(): void;
};

/** The margin on each side, as a share of the window's width. */
const SIDE = 0.02;

/** Waits outside of the screen until its size is known, then slides in. */
export const SlidingToast = ({ toast, onClosed }: SlidingToastProps) => {
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  // Keeps a margin at the top even without a safe area, such as in a browser.
  const insets = { top: Math.max(top, px2dp(8)), bottom };
  const window = useWindowDimensions();
  const [layout, setLayout] = useState({ width: 0, height: 0 });
  const { slideIn, slidingStyle, swipeHandlers } = useSlide(toast, onClosed);
  const place = { config: toast.config, insets, layout, offset: window.width * SIDE };

  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (layout.height > 0 || nativeEvent.layout.height === 0) return;
    const measured = { ...place, layout: nativeEvent.layout };
    setLayout(nativeEvent.layout);
    slideIn(getAnimationPosition(measured), getAnimationPosition(measured, true));
  };

  return (
    <Animated.View
      {...swipeHandlers}
      onLayout={handleLayout}
      style={[
        styles.toast,
        SHADOWS.HIGH,
        { width: window.width * (1 - 2 * SIDE) },
        getInitialPosition(place),
        slidingStyle,
      ]}
    >
      <BaseToast {...toast} />
    </Animated.View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  toast: {
    position: 'absolute',
    borderRadius: 8,
    backgroundColor: palette.legacyWidgetBackground,
  },
}));
