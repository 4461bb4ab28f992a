import { useTheme } from '@korvane/ui-kit';
import type { Nullish } from '@korvane/utils';
import { Svg } from 'react-native-svg';
import { TEST_IDS } from '../../../test-ids';
import { Path } from './Path';
import { useChartTransition } from './use-chart-transition';

/** How the line is drawn that others are measured against. */
export const THRESHOLD = { strokeWidth: 1, strokeDasharray: '2,6' };

const LINE = { strokeWidth: 2, strokeLinejoin: 'round', strokeLinecap: 'round' } as const;

type Props = {
  width: number;
  height: number;
  color?: string;
  timeseriesLine: string | Nullish;
  thresholdLine?: string | Nullish;
  livePointLine?: string | Nullish;
  /** Whether a new line grows out of the one before. */
  animatable?: boolean;
};

export const BaseTimeseriesChart = ({
  width,
  height,
  color,
  timeseriesLine,
  thresholdLine,
  livePointLine,
  animatable,
}: Props) => {
  const { palette } = useTheme();
  const transition = useChartTransition({ animatable, line: timeseriesLine });
  const dotSize = isDot(timeseriesLine) ? 8 : 0;
  return (
    // Another size is another picture, in which no line grows out of one of the old size.
    <Svg
      key={`${width} ${height}`}
      height={height}
      testID={TEST_IDS.PERFORMANCE_CHART}
      width={width}
    >
      <Path
        {...LINE}
        {...transition}
        path={timeseriesLine}
        stroke={color}
        strokeWidth={dotSize || LINE.strokeWidth}
        // At the edge, half of it would be cut off.
        translateX={dotSize / 2}
      />
      {livePointLine && <Path {...LINE} {...transition} path={livePointLine} stroke={color} />}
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

/** A line that ends where it begins. */
const isDot = (line: string | Nullish) => /^M(.+)L\1$/.test(line ?? '');
