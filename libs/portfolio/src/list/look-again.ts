import { renewQueries } from '@korvane/query';
import { isEqual } from 'es-toolkit/predicate';
import { fetchTimeseries } from '../fetching/timeseries-query';
import { isSharedDashboard } from '../record/dashboard-key';
import { isBehind } from '../record/dashboard-record';
import { getTimeseries, timeseriesRenewed } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';
import { createRequestId, isCurrent } from '../store/requests';
import { hasSameContents, hasSamePast } from './compare-holdings';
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
 * Whether a portfolio still holds what is shown. If so, its chart gets the newest values. If not, all
 * figures are reloaded together, because a purchase that only some of them include would look like a
 * gain or a loss.
 */
export const confirmHoldings = async (uuid: string, context: RefreshContext): Promise<boolean> => {
  const { dispatch, getState, queryClient } = context;
  const record = getDashboard(getState(), uuid);
  const { series } = record;
  if (!series) return true;
  const { currency, timespan } = series;
  const request = { meta: { arg: { uuid }, requestId: createRequestId() } };
  const shown = { queryClient, currency, record };
  // If a request fails, nothing changes.
  const answers = await Promise.all([
    fetchTimeseries(uuid, timespan, queryClient, currency),
    hasSameContents(uuid, shown),
    // Without an answer about the past, the holdings are compared alone.
    hasSamePast(uuid, shown).catch(() => true),
  ]).catch(() => {});
  const now = getDashboard(getState(), uuid);
  const isRenewed = isBehind(now) || !isCurrent(getState().dashboard.requests, request);
  if (!answers || isRenewed || !isEqual(now.series, series)) return false;
  const [timeseries, ...isSame] = answers;
  if (isSame.every(Boolean)) {
    dispatch(timeseriesRenewed({ uuid, timeseries, timespan, currency }));
    return true;
  }

  if (isSharedDashboard(uuid)) {
    await Promise.all([
      refetch({ ...context, uuid }),
      renewQueries(queryClient, (field) => field.includes(uuid)),
    ]);
  } else {
    // The user may have changed any of their portfolios on the other device.
    const all = getDashboards(queryClient).map((dashboard) => dashboard.uuid);
    await refreshPortfolios(all, context);
  }
  return false;
};
