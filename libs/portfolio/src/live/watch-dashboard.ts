import type { QueryClient } from '@korvane/query';
import { type DashboardAnswer, getDashboardQuery } from '../fetching/dashboard-query';
import { FRESH_FOR_STORE } from '../fetching/fresh';
import { takeAnswer } from '../fetching/take-answer';
import { getBaseDashboard, type LoadedContents } from '../store/actions';
import type { Dispatch } from '../store/dashboard-state';
import { createRequestId } from '../store/requests';

interface Context {
  queryClient: QueryClient;
  dispatch: Dispatch;
}

/** Loads the contents of a portfolio, and stores every new answer until the caller unsubscribes. */
export const createBaseDashboardSubscription = (
  { uuid, currency }: { uuid: string; currency: string },
  { queryClient, dispatch }: Context,
) => {
  dispatch(getBaseDashboardPending({ uuid }));
  const { query, variables } = getDashboardQuery(uuid, queryClient, currency);
  return queryClient
    .watchQuery({
      ...FRESH_FOR_STORE,
      query,
      variables,
      errorPolicy: 'all',
    })
    .subscribe(({ data, error, loading, partial }) => {
      if (loading || (partial && !error)) return;
      const terms = { uuid, currency: variables.currency };
      const contents = takeAnswer(data as DashboardAnswer | undefined, terms, queryClient);
      dispatch(contents ? getBaseDashboardFulfilled(contents) : getBaseDashboardRejected({ uuid }));
    });
};

// The steps of `getBaseDashboard`. Each has an id of its own, because there can be several answers.
const getBaseDashboardPending = (key: { uuid: string }) =>
  getBaseDashboard.pending(createRequestId(), key);
const getBaseDashboardFulfilled = (contents: LoadedContents) =>
  getBaseDashboard.fulfilled(contents, createRequestId(), { uuid: contents.uuid });
const getBaseDashboardRejected = (key: { uuid: string }) =>
  getBaseDashboard.rejected(null, createRequestId(), key);
