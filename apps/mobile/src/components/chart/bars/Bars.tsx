/*
 * Draws a bar chart in two layers that share one value range, so lines and bars stay aligned at
 * whatever size the parent gives. The back layer holds the horizontal lines, placed by percentage.
 * The front layer stretches a 100 by 100 drawing over the same area and scales it up from the
 * height of zero.
 */
import { px2dp } from '@korvane/ui-kit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { Path, Svg, Line as SvgLine } from 'react-native-svg';
import { type Bar, getHeight, getReach, type Line, outline } from './bar';

type Props = {
  bars: readonly Bar[];
  lines: readonly Line[];
  /**
   * Share of each bar's slot that is filled. With 4 bars and 0.5, a slot is 25 wide and a bar
   * 12.5, with 6.25 free on either side.
   */
  barWidth: number;
  style?: StyleProp<ViewStyle>;
};

/** Draws bars and lines in percentages of its size. The bars grow from the zero line. */
export const Bars = ({ bars, lines, barWidth, style }: Props) => {
  const isStill = useReducedMotion();
  const reach = getReach(bars, lines);
  return (
    <View aria-hidden pointerEvents="none" style={style}>
      <Svg height="100%" style={StyleSheet.absoluteFill} width="100%">
        {lines.map(({ value, color, isDashed }) => {
          const y = `${getHeight(value, reach)}%`;
          return (
            <SvgLine
              key={value}
              stroke={color}
              strokeDasharray={isDashed ? '5' : undefined}
              strokeWidth={px2dp(1)}
              x1="0%"
              x2="100%"
              y1={y}
              y2={y}
            />
          );
        })}
      </Svg>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          GROWING,
          {
            animationDuration: isStill ? 0 : 500,
            transformOrigin: `50% ${getHeight(0, reach)}%`,
          },
        ]}
      >
        <Svg height="100%" preserveAspectRatio="none" viewBox="0 0 100 100" width="100%">
          {Object.entries(outline(bars, reach, barWidth)).map(([color, path]) => (
            <Path key={color} d={path} fill={color} />
          ))}
        </Svg>
      </Animated.View>
    </View>
  );
};

/**
 * Without a `to` frame, the animation ends at the element's own style, which is unscaled.
 */
const GROWING = {
  animationName: { from: { transform: [{ scaleY: 0 }] } },
  animationTimingFunction: 'ease-out',
} as const;
