import type { Nullish } from '@korvane/utils';
import type { ComponentProps } from 'react';
import { TEST_IDS } from '../../../test-ids';
import { MultilineTimeseriesChart } from './MultilineTimeseriesChart';

type Props = Omit<ComponentProps<typeof MultilineTimeseriesChart>, 'lines' | 'testID'> & {
  color?: string;
  timeseriesLine: string | Nullish;
  livePointLine?: string | Nullish;
};

/** One course, and how it goes on with the market. */
export const BaseTimeseriesChart = ({ color, timeseriesLine, livePointLine, ...chart }: Props) => {
  const course = { ...(isDot(timeseriesLine) ? DOT : LINE), line: timeseriesLine, color };
  const live = { ...LINE, line: livePointLine, color };
  return (
    <MultilineTimeseriesChart
      {...chart}
      lines={livePointLine ? [course, live] : [course]}
      testID={TEST_IDS.PERFORMANCE_CHART}
    />
  );
};

const LINE = { strokeLinecap: 'round', strokeWidth: 2, transform: 'translate(0 0)' } as const;
/** At the edge, half of it would be cut off. */
const DOT = { ...LINE, strokeWidth: 8, transform: 'translate(4 0)' };

/** A line that ends where it begins. */
const isDot = (line: string | Nullish) => /^M(.+)L\1$/.test(line ?? '');
