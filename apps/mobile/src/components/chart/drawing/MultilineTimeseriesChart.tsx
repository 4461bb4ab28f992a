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
  /** What the others are measured against. */
  thresholdLine?: string | Nullish;
  /** Whether a new line grows out of the one before. */
  animatable?: boolean;
  testID?: string;
};

/** Several courses, each in its colour. */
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
    // Another size is another picture, in which no line grows out of one of the old size.
    <Svg key={`${width} ${height}`} height={height} testID={testID} width={width}>
      {lines.map((line, place) => (
        // A line grows out of the one that was at its place before.
        // biome-ignore lint/suspicious/noArrayIndexKey: so its place is what it is known by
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

/** A live price leaves the long line as it is. */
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
