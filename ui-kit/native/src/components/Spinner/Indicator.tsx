/*
 * Draws a spinner as an SVG, a pale ring with a stronger arc on it, and lets CSS turn it. For
 * users who prefer reduced motion, it stands still and fades in and out instead.
 */
import { type ColorValue, StyleSheet, View } from 'react-native';
import { browserStyle } from '../../browser';

type Props = { color: ColorValue; side: number };

/** Replaces `ActivityIndicator` in browsers, with a CSS animation. */
export const Indicator = ({ color, side }: Props) => {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  // The ring is 2π × 10 ≈ 62.8 long, so a dash of 16 and a gap of 47 give just one arc, about a
  // quarter of it.
  return (
    <View role="progressbar" style={isStill ? styles.fading : styles.turning}>
      <svg
        aria-hidden
        width={side}
        height={side}
        viewBox="0 0 24 24"
        fill="none"
        stroke={String(color)}
        strokeLinecap="round"
        strokeWidth={2.5}
      >
        <circle cx={12} cy={12} r={10} opacity={0.2} />
        <circle cx={12} cy={12} r={10} strokeDasharray="16 47" />
      </svg>
    </View>
  );
};

const ENDLESS = { animationIterationCount: 'infinite', animationTimingFunction: 'linear' };

/**
 * `fading` names only the middle of its 2 seconds: the opacity falls to 0.4 in the first and
 * returns in the second.
 */
const styles = StyleSheet.create({
  turning: browserStyle({
    ...ENDLESS,
    animationDuration: '0.9s',
    animationKeyframes: { to: { transform: 'rotate(360deg)' } },
  }),
  fading: browserStyle({
    ...ENDLESS,
    animationDuration: '2s',
    animationKeyframes: { '50%': { opacity: 0.4 } },
  }),
});
