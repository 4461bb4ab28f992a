import type { TimeseriesPeriod } from '@korvane/utils';
import { getTimeseriesQuery, type TimeseriesFetchPolicy } from '../fetching/timeseries-query';
import { confirmHoldings } from '../list/look-again';
import type { RefreshContext } from '../list/refresh-portfolios';
import { switchPeriod } from '../store/actions';
import { getDashboard } from '../store/dashboard-state';

interface Change {
  uuid: string;
  period: TimeseriesPeriod;
  fetchPolicy?: TimeseriesFetchPolicy;
}

/**
 * Shows another period. What the cache has belongs to the contents. A series that only comes now may
 * know of a purchase on another device, and is shown once that is ruled out.
 */
export const changePeriod = async (change: Change, context: RefreshContext): Promise<void> => {
  const { dispatch, getState, queryClient } = context;
  const { uuid, period } = change;
  const { loaded, loading, series } = getDashboard(getState(), uuid);
  const { query, variables } = getTimeseriesQuery(uuid, queryClient, series?.currency);
  const isThere = queryClient.readQuery({ query, variables: { ...variables, period } }) !== null;
  const isToConfirm = loaded && !loading && !isThere;
  const confirm = async (hasCome: boolean) => hasCome && confirmHoldings(uuid, context);
  await dispatch(switchPeriod({ ...change, meet: isToConfirm ? confirm : undefined }));
};
