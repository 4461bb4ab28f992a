/*
 * Draws a still outline of a portfolio page: pills in place of the figures and a curve in place of
 * the chart. Both are SVGs that fill a box, and the boxes take their height from the available
 * width. It is hidden from screen readers.
 */
import { createDynamicStyles, useTheme } from '@korvane/ui-kit';
import { View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { Skeleton } from '../../../controls/Skeleton';

/**
 * Measured in the 359 by 45 view box. The pills on the right all end at 359, as in 311 + 48 or 263
 * + 96. x and y also form the React key, so two pills can't share a position.
 */
type Pill = [x: number, y: number, width: number, height: number];

/** Placeholders for the value and return above the chart. */
const PILLS: Pill[] = [
  [0, 0, 48, 8],
  [0, 14, 150, 18],
  [0, 38, 72, 7],
  [311, 0, 48, 8],
  [263, 14, 96, 18],
  [301, 38, 58, 7],
];

/**
 * Runs through the whole 375 by 161 view box, from x 0, y 128 to x 375, y 10. As y grows
 * downwards, the line rises.
 */
const COURSE =
  'M0 128C18 122 26 96 44 98s24 30 44 24 22-46 42-44 22 24 42 18 24-50 46-48 20 30 40 24 22-40 42-40 20 12 36 4 24-24 39-26';

/** The placeholder of a portfolio's page. */
export const SynchronizationBG = () => {
  const { palette } = useTheme();
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.page}>
      <View style={styles.head}>
        <Skeleton>
          {({ color }) => (
            <Svg height="100%" viewBox="0 0 359 45" width="100%">
              {PILLS.map(([x, y, width, height]) => (
                <Rect
                  fill={color}
                  height={height}
                  key={`${x} ${y}`}
                  rx={height / 2}
                  width={width}
                  x={x}
                  y={y}
                />
              ))}
            </Svg>
          )}
        </Skeleton>
      </View>
      <View style={styles.chart}>
        <Svg height="100%" viewBox="0 0 375 161" width="100%">
          <Path d={COURSE} fill="none" stroke={palette.skeletonBg} strokeWidth={3} />
        </Svg>
      </View>
    </View>
  );
};

/**
 * The aspect ratios repeat those of the view boxes, so the drawings fill their boxes without empty
 * margins. Change them together.
 */
const useStyles = createDynamicStyles(() => ({
  page: { alignSelf: 'stretch' },
  head: { aspectRatio: 359 / 45, marginBottom: 20, marginHorizontal: 16 },
  chart: { aspectRatio: 375 / 161 },
}));
