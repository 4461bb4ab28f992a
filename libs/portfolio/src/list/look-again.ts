import { isEqual } from 'es-toolkit/predicate';
import { fetchTimeseries } from '../fetching/timeseries-query';
import { isSharedDashboard } from '../record/dashboard-key';
import { isBehind, type TimeseriesPoint } from '../record/dashboard-record';
import { getTimeseries, timeseriesRenewed } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';
import { createRequestId, isCurrent } from '../store/requests';
import { getDashboards } from './dashboards';
import { refetch } from './refetch';
import { type RefreshContext, refreshPortfolios } from './refresh-portfolios';

/** Checks whether a portfolio was changed on another device, and updates its chart. */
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
  } else if (failed || series?.timespan !== timespan) {
    await refetch({ ...context, uuid });
  } else {
    await confirmHoldings(uuid, context);
  }
};

/**
 * Whether a portfolio still holds what is shown. To find out, the series that is shown is loaded
 * again and compared. If they differ, all figures are reloaded together, because a purchase that
 * only the series includes would look like a loss.
 */
export const confirmHoldings = async (uuid: string, context: RefreshContext): Promise<boolean> => {
  const { dispatch, getState, queryClient } = context;
  const { series } = getDashboard(getState(), uuid);
  if (!series) return true;
  const { currency, timespan } = series;
  const request = { meta: { arg: { uuid }, requestId: createRequestId() } };
  // If the request fails, nothing changes.
  const rows = await fetchTimeseries(uuid, timespan, queryClient, currency).catch(() => {});
  const now = getDashboard(getState(), uuid);
  const isRenewed = isBehind(now) || !isCurrent(getState().dashboard.requests, request);
  if (!rows || isRenewed || !isEqual(now.series, series)) return false;
  if (isOfSameHoldings(now.timeseries, rows)) {
    dispatch(timeseriesRenewed({ uuid, timeseries: rows, timespan, currency }));
    return true;
  }

  if (isSharedDashboard(uuid)) {
    await refetch({ ...context, uuid });
  } else {
    // The user may have changed any of their portfolios on the other device.
    const all = getDashboards(queryClient).map((dashboard) => dashboard.uuid);
    await refreshPortfolios(all, context);
  }
  return false;
};

type Series = readonly TimeseriesPoint[];

/** Compares the first values and the amounts paid in. Trades change them, prices don't. */
const isOfSameHoldings = (one: Series, other: Series) =>
  isSameAmount(one[0]?.value, other[0]?.value) &&
  isSameAmount(one.at(-1)?.cash_in, other.at(-1)?.cash_in);

const isSameAmount = (one: number | null | undefined, other: number | null | undefined) =>
  Math.abs((one ?? 0) - (other ?? 0)) < 0.01;
