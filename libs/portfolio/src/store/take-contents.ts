import { isOlder } from '../calculation/live-prices';
import { getPositionsWithEod } from '../calculation/positions';
import { calculate } from '../record/calculate';
import type { DashboardRecord } from '../record/dashboard-record';
import type { LoadedContents } from './actions';

/** The fields of a portfolio's record that change when its contents arrive. */
export const takeContents = (
  record: DashboardRecord,
  { currency, dashboard, intraday }: LoadedContents,
): Partial<DashboardRecord> => {
  const positions = getPositionsWithEod(dashboard.positions ?? [], intraday);
  // A series in another currency can't be compared with the contents. A new one is being loaded.
  const { series, timeseries } =
    record.series?.currency === currency ? record : { series: undefined, timeseries: [] };
  return {
    ...calculate({
      ...dashboard,
      positions: record.currency === currency ? withNewestPrices(positions, record) : positions,
      timeseries,
    }),
    series,
    currency,
    loading: false,
    loaded: true,
    failed: false,
  };
};

/** Keeps live prices that are newer than those of the answer. */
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
    // A price from before a split can't be compared with one after it.
    const newest = before?.splits?.length === splits?.length ? before?.lastValue : undefined;
    return lastValue && newest && isOlder(lastValue, newest)
      ? { ...position, lastValue: newest }
      : position;
  });
};
