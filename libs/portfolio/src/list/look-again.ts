import { fetchTimeseries } from '../fetching/timeseries-query';
import { isSharedDashboard } from '../record/dashboard-key';
import type { DashboardRecord, TimeseriesPoint } from '../record/dashboard-record';
import { getTimeseries, switchPeriod } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';
import { getDashboards } from './dashboards';
import { refetch } from './refetch';
import { type RefreshContext, refreshPortfolios } from './refresh-portfolios';

/**
 * Asks for the series of a portfolio alone, which tells whether something was done on another device.
 * If so, all figures are renewed together: beside older contents, a purchase would be a loss.
 */
export const lookAgain = async (uuid: string, context: RefreshContext): Promise<void> => {
  const { dispatch, getState, queryClient } = context;
  const before = getDashboard(getState(), uuid);
  const { series, timespan } = before;
  if (isBeingRenewed(before)) return;
  if (!before.loaded || series?.timespan !== timespan) {
    await dispatch(getTimeseries({ uuid }));
    return;
  }
  // Without an answer, what is there stays.
  const rows = await fetchTimeseries(uuid, timespan, queryClient, series.currency).catch(() => []);
  const now = getDashboard(getState(), uuid);
  if (rows.length === 0 || now.series !== series || isBeingRenewed(now)) return;

  if (isOfSameHoldings(now.timeseries, rows)) {
    await dispatch(switchPeriod({ uuid, period: timespan }));
  } else if (isSharedDashboard(uuid)) {
    await refetch({ uuid, dispatch, getState });
  } else {
    // Whoever was busy elsewhere may have changed any of them.
    const all = getDashboards(queryClient).map((dashboard) => dashboard.uuid);
    await refreshPortfolios(all, context);
  }
};

/** Or will be, as soon as somebody sees it. */
const isBeingRenewed = ({ loading, outdated, timeseriesLoading }: DashboardRecord) =>
  loading || outdated || timeseriesLoading;

type Series = readonly TimeseriesPoint[];

/** Gains are counted from what a series begins with and what was paid in; prices change neither. */
const isOfSameHoldings = (one: Series, other: Series) =>
  isSameAmount(one[0]?.value, other[0]?.value) &&
  isSameAmount(one.at(-1)?.cash_in, other.at(-1)?.cash_in);

const isSameAmount = (one: number | null | undefined, other: number | null | undefined) =>
  Math.abs((one ?? 0) - (other ?? 0)) < 0.01;
