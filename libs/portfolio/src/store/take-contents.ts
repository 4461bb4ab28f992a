import { isOlder } from '../calculation/live-prices';
import { getPositionsWithEod } from '../calculation/positions';
import { calculate } from '../record/calculate';
import type { DashboardRecord } from '../record/dashboard-record';
import type { LoadedContents } from './actions';

/** What changes in the record of a portfolio when its contents arrive. */
export const takeContents = (
  record: DashboardRecord,
  { currency, dashboard, intraday, isSeriesOutdated }: LoadedContents,
): Partial<DashboardRecord> => {
  const positions = getPositionsWithEod(dashboard.positions ?? [], intraday);
  const hasSeries = record.series?.currency === currency && !isSeriesOutdated;
  return {
    ...calculate({
      ...dashboard,
      positions: record.currency === currency ? withNewestPrices(positions, record) : positions,
      // Amounts of another currency can't be compared; a new series is under way.
      timeseries: hasSeries ? record.timeseries : [],
    }),
    currency,
    loading: false,
    loaded: true,
    failed: false,
  };
};

/** Live prices may have arrived after the answer was written. */
const withNewestPrices = <
  Item extends Pick<DashboardRecord['positions'][number], 'isin' | 'lastValue' | 'splits'>,
>(
  positions: readonly Item[],
  record: DashboardRecord,
) => {
  const known = new Map(record.positions.map((position) => [position.isin, position]));
  return positions.map((position) => {
    const { lastValue, splits } = position;
    const before = known.get(position.isin);
    // One from before a split is of other units.
    const newest = before?.splits?.length === splits?.length ? before?.lastValue : undefined;
    return lastValue && newest && isOlder(lastValue, newest)
      ? { ...position, lastValue: newest }
      : position;
  });
};
