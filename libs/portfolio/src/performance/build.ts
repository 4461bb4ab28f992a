import { sleep } from '@korvane/utils';
import { getQuotePeriods } from '../calculation/periods';
import {
  type PerformancePeriod,
  type PerformancePoint,
  type PerformanceTree,
  stubPerformance,
} from './performance-tree';

/** The longest time without a pause, so that the device can respond to touches. */
const MAX_BUSY_MS = 8;

interface Options {
  currency: string;
  /** The oldest point comes first. */
  timeseries: readonly PerformancePoint[];
}

/**
 * Calculates the performance of a portfolio in every period. It pauses regularly, so that a long
 * history doesn't block the screen.
 */
export const build = async ({ currency, timeseries }: Options): Promise<PerformanceTree> => {
  const performance = stubPerformance(timeseries, currency);
  let start = Date.now();
  for (const point of timeseries) {
    for (const period of getPeriodsOf(point, performance)) addPoint(period, point);
    if (Date.now() - start > MAX_BUSY_MS) {
      await sleep(0);
      start = Date.now();
    }
  }
  return performance;
};

/** All time, the year, the quarter and the month in which the point lies. */
const getPeriodsOf = (
  point: PerformancePoint,
  { alltime, byYear }: PerformanceTree,
): PerformancePeriod[] => {
  const { year, quarter, month } = getQuotePeriods(point);
  const ofYear = byYear?.[year];
  const [ofQuarter, ofMonth] = [ofYear?.byQuarter[quarter], ofYear?.byMonth[month]];
  if (!ofYear || !ofQuarter || !ofMonth) throw new Error(`${point.date} is in no year of its own.`);
  return [alltime, ofYear, ofQuarter, ofMonth];
};

const addPoint = ({ insights, timeseries }: PerformancePeriod, point: PerformancePoint) => {
  const { coupons, costs, dividends, interests, price_gains, realized_gains, taxes } = point;
  insights.coupons += coupons;
  insights.costs += costs;
  insights.dividends += dividends;
  insights.interests += interests;
  insights.price_gains += price_gains;
  insights.realized_gains += realized_gains;
  insights.taxes += taxes;
  insights.invested_capital = point.invested_capital;
  const gains = price_gains + dividends + interests + coupons + realized_gains;
  insights.totalGains += gains;
  insights.total += gains - taxes - costs;
  insights.ttwror = (1 + insights.ttwror) * (1 + point.relative_return) - 1;
  timeseries.push({ date: point.date, ttwror: insights.ttwror });
};
