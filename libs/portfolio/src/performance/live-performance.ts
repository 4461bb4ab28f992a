import { PortfolioPerformanceInterval } from '@korvane/gql';
import type { Nullish } from '@korvane/utils';
import { sumBy } from 'es-toolkit/math';
import { getQuotePeriods } from '../calculation/periods';
import type {
  PerformanceData,
  PerformancePeriod,
  PerformancePoint,
  PerformanceTree,
} from './performance-tree';

interface Options {
  data: PerformanceData | Nullish;
  interval?: PortfolioPerformanceInterval;
  /** The current value of the portfolio; 0 while it's unknown. */
  total: number | Nullish;
}

/** Updates the return and the price gain of the newest point to the current value. */
export const updateTimeseries = ({ data, interval, total }: Options) => {
  const { real_time: today, timeseries } = data ?? {};
  const newest = timeseries?.at(-1);
  if (!total || !today || !timeseries || !newest) return timeseries;

  const { beginning_value, buys, sells, twr } = today;
  const live = (total + sells) / (beginning_value + buys);
  const relative_return =
    interval === PortfolioPerformanceInterval.MONTH
      ? ((1 + newest.relative_return) / (1 + twr)) * live - 1
      : live - 1;
  // There was nothing to compare with, or everything was lost.
  if (!Number.isFinite(relative_return)) return timeseries;

  const allGains = sumBy(timeseries, ({ price_gains }) => price_gains);
  const price_gains = newest.price_gains + total - newest.invested_capital - allGains;
  return [...timeseries.slice(0, -1), { ...newest, price_gains, relative_return }];
};

interface LiveOptions {
  performance: PerformanceTree;
  /** The series that the tree was built from, and the same series with the current value. */
  timeseries: readonly PerformancePoint[];
  live: readonly PerformancePoint[];
}

/** Returns a copy of the tree in which all periods that include today have current figures. */
export const toLivePerformance = ({
  performance,
  timeseries,
  live,
}: LiveOptions): PerformanceTree => {
  const [before, now] = [timeseries.at(-1), live.at(-1)];
  if (!before || !now || before === now) return performance;
  const { alltime, byYear } = performance;
  const { year, quarter, month } = getQuotePeriods(now);
  const ofYear = byYear?.[year];
  const [ofQuarter, ofMonth] = [ofYear?.byQuarter[quarter], ofYear?.byMonth[month]];
  if (!ofYear || !ofQuarter || !ofMonth) return performance;

  const move = ({ insights, timeseries: curve }: PerformancePeriod): PerformancePeriod => {
    const gain = now.price_gains - before.price_gains;
    const ttwror = (1 + (curve.at(-2)?.ttwror ?? 0)) * (1 + now.relative_return) - 1;
    return {
      insights: {
        ...insights,
        price_gains: insights.price_gains + gain,
        total: insights.total + gain,
        totalGains: insights.totalGains + gain,
        ttwror,
      },
      timeseries: [...curve.slice(0, -1), { date: now.date, ttwror }],
    };
  };
  return {
    alltime: move(alltime),
    byYear: {
      ...byYear,
      [year]: {
        ...move(ofYear),
        byMonth: { ...ofYear.byMonth, [month]: move(ofMonth) },
        byQuarter: { ...ofYear.byQuarter, [quarter]: move(ofQuarter) },
      },
    },
  };
};
