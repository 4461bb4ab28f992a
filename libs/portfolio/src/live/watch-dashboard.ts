import type { QueryClient } from '@korvane/query';
import { type DashboardAnswer, getDashboardQuery } from '../fetching/dashboard-query';
import { FRESH } from '../fetching/fresh';
import {
  getBaseDashboardFulfilled,
  getBaseDashboardPending,
  getBaseDashboardRejected,
  toContents,
} from '../store/actions';
import type { Dispatch } from '../store/dashboard-state';

interface Context {
  queryClient: QueryClient;
  dispatch: Dispatch;
}

/** Loads the contents of a portfolio, and every later answer, until the caller unsubscribes. */
export const createBaseDashboardSubscription = (
  { uuid, currency }: { uuid: string; currency: string },
  { queryClient, dispatch }: Context,
) => {
  dispatch(getBaseDashboardPending({ uuid }));
  const { query, variables } = getDashboardQuery(uuid, queryClient, currency);
  return queryClient
    .watchQuery({
      ...FRESH,
      query,
      variables,
      errorPolicy: 'all',
    })
    .subscribe(({ data, error, loading, partial }) => {
      if (loading || (partial && !error)) return;
      const contents = toContents(data as DashboardAnswer | undefined, {
        uuid,
        currency: variables.currency,
      });
      dispatch(contents ? getBaseDashboardFulfilled(contents) : getBaseDashboardRejected({ uuid }));
    });
};
