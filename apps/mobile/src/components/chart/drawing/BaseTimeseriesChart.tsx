import type { Nullish } from '@korvane/utils';
import type { ComponentProps } from 'react';
import { TEST_IDS } from '../../../test-ids';
import { MultilineTimeseriesChart } from './MultilineTimeseriesChart';

type Props = Omit<ComponentProps<typeof MultilineTimeseriesChart>, 'lines' | 'testID'> & {
  color?: string;
  timeseriesLine: string | Nullish;
  livePointLine?: string | Nullish;
};

/** One line, continued to the live price. */
export const BaseTimeseriesChart = ({ color, timeseriesLine, livePointLine, ...chart }: Props) => {
  const past = { ...(isDot(timeseriesLine) ? DOT : LINE), line: timeseriesLine, color };
  const live = { ...LINE, line: livePointLine, color };
  return (
    <MultilineTimeseriesChart
      {...chart}
      lines={livePointLine ? [past, live] : [past]}
      testID={TEST_IDS.PERFORMANCE_CHART}
    />
  );
};

const LINE = { strokeLinecap: 'round', strokeWidth: 2, transform: 'translate(0 0)' } as const;
/** Moved to the right, because half of it would be cut off at the edge. */
const DOT = { ...LINE, strokeWidth: 8, transform: 'translate(4 0)' };

/** Whether a path consists of a single point. */
const isDot = (line: string | Nullish) => /^M(.+)L\1$/.test(line ?? '');
