/*
 * Gives components the list of portfolios from one shared query, together with its loading state.
 * Guests send no request and get a fixed list with just the aggregated portfolio. The other hooks
 * derive from `useDashboards`, so they follow the same rules for guests and failures.
 */
import { useIsLoggedIn } from '@korvane/auth';
import type { GetDashboardsQuery } from '@korvane/gql';
import { type QueryOptions, useQuery } from '@korvane/query';
import { useMemo } from 'react';
import { GET_DASHBOARDS } from '../documents/dashboards';
import { isAggregated } from '../record/dashboard-key';
import { AGGREGATED_DASHBOARD_OVERVIEW } from '../record/dashboard-overview';
import { type DashboardEntry, getDashboardsFromResponse } from './dashboards';

type Options = Pick<QueryOptions<GetDashboardsQuery>, 'fetchPolicy'>;

/**
 * Created once, so that guests get the same array on every render and dependent effects don't run
 * again.
 */
const GUEST_LIST: DashboardEntry[] = [AGGREGATED_DASHBOARD_OVERVIEW];

/** The user's portfolios in their own order, after the aggregated one. */
export const useDashboards = ({ fetchPolicy = 'cache-first' }: Options = {}) => {
  const isLoggedIn = useIsLoggedIn();
  const { data, error, queryStatus, refetch } = useQuery(GET_DASHBOARDS, {
    fetchPolicy,
    // Keeps the earlier list when a request fails.
    errorPolicy: 'all',
    skip: !isLoggedIn,
  });
  // Memoised, because callers use the list as a dependency.
  const list = useMemo(
    () => (isLoggedIn ? getDashboardsFromResponse(data) : GUEST_LIST),
    [data, isLoggedIn],
  );
  const { initialLoading } = queryStatus;
  const isSample = list.some(({ is_sample }) => is_sample);
  return [list, { initialLoading, error, refetch, isSample }] as const;
};

export const useDashboardsWithoutAggregated = () => {
  const [list] = useDashboards();
  return useMemo(() => list.filter(({ uuid }) => !isAggregated(uuid)), [list]);
};

/**
 * Sends no request itself: the result is undefined until something else has loaded a list with
 * this portfolio.
 */
export const useCachedDashboard = (uuid: string) => {
  const [list] = useDashboards({ fetchPolicy: 'cache-only' });
  return list.find((dashboard) => dashboard.uuid === uuid);
};
