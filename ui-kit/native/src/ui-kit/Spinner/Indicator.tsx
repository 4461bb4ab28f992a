import { type ColorValue, StyleSheet, View } from 'react-native';

type Props = { color: ColorValue; side: number };

/** Browsers have no indicator of their own. The page's style sheet moves this one, not the script. */
export const Indicator = ({ color, side }: Props) => {
  const isStill = matchMedia('(prefers-reduced-motion: reduce)').matches;
  return (
    <View role="progressbar" style={isStill ? styles.breathing : styles.turning}>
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

const animate = (animationDuration: string, animationKeyframes: object): object => ({
  animationDuration,
  animationIterationCount: 'infinite',
  animationKeyframes,
  animationTimingFunction: 'linear',
});

const styles = StyleSheet.create({
  turning: animate('0.9s', { to: { transform: 'rotate(360deg)' } }),
  breathing: animate('2s', { '50%': { opacity: 0.4 } }),
});
