import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { CachedImage } from '../CachedImage';
import glowBorder from './assets/glow-border.png';
import glowInner from './assets/glow-inner.png';
import { BORDER_GLOW_SIZE, getGlowTop, INNER_GLOW_SIZE } from './glow-geometry';

const ANIMATION_DELAY = 800;
const ANIMATION_DURATION = 3000;

const PASS_DURATION = ANIMATION_DELAY + ANIMATION_DURATION;

const GLOWS = {
  border: { source: glowBorder, size: BORDER_GLOW_SIZE, offset: 5 },
  inner: { source: glowInner, size: INNER_GLOW_SIZE, offset: 15 },
};

type Props = { buttonWidth: number; type: keyof typeof GLOWS };

/** A glow of light that passes over the button from left to right, again and again. */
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

// The layer is as wide as the button, so a share of its width moves it by the inner picture's.
const beside = (side: 1 | -1) => ({
  transform: [{ translateX: `${side * 100 * INNER_GLOW_SIZE.widthMultiplier}%` as const }],
});

const styles = css.create({
  sweep: {
    animationName: {
      '0%': beside(-1),
      [`${(100 * ANIMATION_DELAY) / PASS_DURATION}%`]: beside(-1),
      '100%': beside(1),
    },
    animationDuration: PASS_DURATION,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
});
