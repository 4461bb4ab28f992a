/*
 * Draws ready-made SVG path strings into one chart, each in its own colour, with an optional
 * threshold path on top. The paths must already be scaled to `width` and `height`, as the
 * component only sets the size of the canvas. A single transition is spread into every path.
 */
import { useTheme } from '@korvane/ui-kit';
import type { Nullish } from '@korvane/utils';
import { Svg } from 'react-native-svg';
import { THRESHOLD } from '../../../../components/chart/drawing/BaseTimeseriesChart';
import { Path } from '../../../../components/chart/drawing/Path';
import { useChartTransition } from '../../../../components/chart/drawing/use-chart-transition';
import { TEST_IDS } from '../../../../test-ids';

export type ChartLine = { line: string; color?: string };

type Props = {
  width: number;
  height: number;
  lines: readonly ChartLine[];
  thresholdLine?: string | Nullish;
  animatable?: boolean;
};

/** Several courses, each in its colour. */
export const MultilineTimeseriesChart = ({
  width,
  height,
  lines,
  thresholdLine,
  animatable,
}: Props) => {
  const { palette } = useTheme();
  // Only the first line is passed to the transition. With no lines it is undefined, which the
  // optional chaining allows.
  const transition = useChartTransition({ animatable, line: lines[0]?.line });
  // The size is part of the key, so a resize mounts a new chart instead of reusing paths made for
  // other dimensions.
  return (
    <Svg
      key={`${width} ${height}`}
      height={height}
      testID={TEST_IDS.MULTILINE_PERFORMANCE_CHART}
      width={width}
    >
      {lines.map(({ color, line }, place) => (
        <Path
          {...transition}
          // A line grows out of the one that was at its place before.
          // biome-ignore lint/suspicious/noArrayIndexKey: so its place is what it is known by
          key={place}
          path={line}
          stroke={color}
          strokeLinejoin="round"
          strokeWidth={2}
        />
      ))}
      {thresholdLine && (
        <Path
          {...THRESHOLD}
          {...transition}
          path={thresholdLine}
          stroke={palette.timeseriesChartThresholdLine}
        />
      )}
    </Svg>
  );
};
