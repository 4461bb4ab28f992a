import { useTheme } from '@korvane/ui-kit';
import type { Nullish } from '@korvane/utils';
import { type PathProps, Svg } from 'react-native-svg';
import { TEST_IDS } from '../../../test-ids';
import { Path } from './Path';
import { useChartTransition } from './use-chart-transition';

export type ChartLine = Pick<PathProps, 'strokeLinecap' | 'strokeWidth' | 'transform'> & {
  line: string | Nullish;
  color?: string;
};

type Props = {
  width: number;
  height: number;
  lines: readonly ChartLine[];
  /** Dashed reference line. */
  thresholdLine?: string | Nullish;
  /** Whether the lines are animated when they change. */
  animatable?: boolean;
  testID?: string;
};

/** Draws several lines, each in its own colour. */
export const MultilineTimeseriesChart = ({
  width,
  height,
  lines,
  thresholdLine,
  animatable,
  testID = TEST_IDS.MULTILINE_PERFORMANCE_CHART,
}: Props) => {
  const { palette } = useTheme();
  const transition = useChartTransition({ animatable, line: lines[0]?.line });
  return (
    // A new size creates a new drawing, so that lines aren't animated from the old size.
    <Svg key={`${width} ${height}`} height={height} testID={testID} width={width}>
      {lines.map((line, place) => (
        // Each line is animated from the previous line at the same index.
        // biome-ignore lint/suspicious/noArrayIndexKey: the index identifies the line
        <Line key={place} line={line} transition={transition} />
      ))}
      {thresholdLine && (
        <Path
          {...transition}
          path={thresholdLine}
          stroke={palette.timeseriesChartThresholdLine}
          strokeDasharray="2,6"
          strokeWidth={1}
        />
      )}
    </Svg>
  );
};

type LineProps = { line: ChartLine; transition: ReturnType<typeof useChartTransition> };

/** A component of its own, so that a new live price doesn't redraw the long line. */
const Line = ({ line: { color, line, ...stroke }, transition }: LineProps) => (
  <Path
    strokeLinejoin="round"
    strokeWidth={2}
    {...stroke}
    {...transition}
    path={line}
    stroke={color}
  />
);
