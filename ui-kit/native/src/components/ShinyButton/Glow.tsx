import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { CachedImage } from '../CachedImage';
import glowBorder from './assets/glow-border.png';
import glowInner from './assets/glow-inner.png';
import { BORDER_GLOW_SIZE, getGlowTop, INNER_GLOW_SIZE } from './glow-geometry';

const ANIMATION_DELAY_MS = 800;
const ANIMATION_MS = 3000;

const CYCLE_MS = ANIMATION_DELAY_MS + ANIMATION_MS;

const GLOWS = {
  border: { source: glowBorder, size: BORDER_GLOW_SIZE, offset: 5 },
  inner: { source: glowInner, size: INNER_GLOW_SIZE, offset: 15 },
};

type Props = { buttonWidth: number; type: keyof typeof GLOWS };

/** A light that moves across the button from left to right, again and again. */
export const Glow = ({ buttonWidth, type }: Props) => {
  const { source, size, offset } = GLOWS[type];
  const height = buttonWidth * size.heightMultiplier;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.sweep]}>
      <CachedImage
        resizeMode="stretch"
        source={source}
        style={{
          position: 'absolute',
          top: getGlowTop({ height, offset }),
          right: 0,
          width: buttonWidth * size.widthMultiplier,
          height,
        }}
      />
    </Animated.View>
  );
};

// The layer is as wide as the button, so this moves it by the width of the inner picture.
const beside = (side: 1 | -1) => ({
  transform: [{ translateX: `${side * 100 * INNER_GLOW_SIZE.widthMultiplier}%` as const }],
});

const styles = css.create({
  sweep: {
    animationName: {
      '0%': beside(-1),
      [`${(100 * ANIMATION_DELAY_MS) / CYCLE_MS}%`]: beside(-1),
      '100%': beside(1),
    },
    animationDuration: CYCLE_MS,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
});
