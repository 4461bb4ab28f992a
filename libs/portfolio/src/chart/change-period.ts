import type { TimeseriesPeriod } from '@korvane/utils';
import { getTimeseriesQuery, type TimeseriesFetchPolicy } from '../fetching/timeseries-query';
import { confirmHoldings } from '../list/look-again';
import { refetch } from '../list/refetch';
import type { RefreshContext } from '../list/refresh-portfolios';
import { setPortfolio, switchPeriod } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';

interface Change {
  uuid: string;
  period: TimeseriesPeriod;
  fetchPolicy?: TimeseriesFetchPolicy;
}

/**
 * Shows another period. A cached series matches the contents, unless they are being reloaded. A
 * series that has to be loaded may include a purchase on another device, so it's only shown if the
 * holdings are still the same.
 */
export const changePeriod = async (change: Change, context: RefreshContext): Promise<void> => {
  const { dispatch, getState, queryClient } = context;
  const { uuid, period } = change;
  const { loaded, loading, series } = getDashboard(getState(), uuid);
  if (loaded && loading) {
    // Only one of them may include a purchase, so the series is loaded together with the contents.
    dispatch(setPortfolio({ uuid, timespan: period }));
    return refetch({ ...context, uuid });
  }
  const { query, variables } = getTimeseriesQuery(uuid, queryClient, series?.currency);
  const isThere = queryClient.readQuery({ query, variables: { ...variables, period } }) !== null;
  const confirm = loaded && !isThere ? () => confirmHoldings(uuid, context) : undefined;
  await dispatch(switchPeriod({ ...change, confirm }));
};
