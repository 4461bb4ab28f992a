import { fetchTimeseries } from '../fetching/timeseries-query';
import { isSharedDashboard } from '../record/dashboard-key';
import type { TimeseriesPoint } from '../record/dashboard-record';
import { getTimeseries, switchPeriod } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';
import { getDashboards } from './dashboards';
import { refetch } from './refetch';
import { type RefreshContext, refreshPortfolios } from './refresh-portfolios';

/** Finds out whether something was done on another device, and shows how prices have moved. */
export const lookAgain = async (uuid: string, context: RefreshContext): Promise<void> => {
  const { dispatch, getState } = context;
  const { failed, loaded, outdated, loading, series, timespan, timeseriesLoading } = getDashboard(
    getState(),
    uuid,
  );
  const isBeingRenewed = loading || outdated || timeseriesLoading;
  if (isBeingRenewed) return;
  if (!loaded && !failed) {
    await dispatch(getTimeseries({ uuid }));
  } else if (!loaded || series?.timespan !== timespan) {
    await refetch({ ...context, uuid });
  } else if (await confirmHoldings(uuid, context)) {
    const now = getDashboard(getState(), uuid);
    if (!now.timeseriesLoading) await dispatch(switchPeriod({ uuid, period: timespan }));
  }
};

/**
 * Whether a portfolio holds what is shown of it. The series that is shown is asked for anew, and tells.
 * If it doesn't, all figures are renewed together: beside older contents, a purchase would be a loss.
 */
export const confirmHoldings = async (uuid: string, context: RefreshContext): Promise<boolean> => {
  const { getState, queryClient } = context;
  const { series, timeseries } = getDashboard(getState(), uuid);
  if (!series) return true;
  // Without an answer, what is there stays.
  const rows = await fetchTimeseries(uuid, series.timespan, queryClient, series.currency).catch(
    () => {},
  );
  const now = getDashboard(getState(), uuid);
  const isBeingRenewed = now.series !== series || now.loading || now.outdated;
  if (!rows || isBeingRenewed) return false;
  if (isOfSameHoldings(timeseries, rows)) return true;

  if (isSharedDashboard(uuid)) {
    await refetch({ ...context, uuid });
  } else {
    // Whoever was busy elsewhere may have changed any of them.
    const all = getDashboards(queryClient).map((dashboard) => dashboard.uuid);
    await refreshPortfolios(all, context);
  }
  return false;
};

type Series = readonly TimeseriesPoint[];

/** Gains are counted from what a series begins with and what was paid in; prices change neither. */
const isOfSameHoldings = (one: Series, other: Series) =>
  isSameAmount(one[0]?.value, other[0]?.value) &&
  isSameAmount(one.at(-1)?.cash_in, other.at(-1)?.cash_in);

const isSameAmount = (one: number | null | undefined, other: number | null | undefined) =>
  Math.abs((one ?? 0) - (other ?? 0)) < 0.01;
