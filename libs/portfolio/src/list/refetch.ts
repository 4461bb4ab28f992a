import type { QueryClient } from '@korvane/query';
import { GET_PORTFOLIO_PERFORMANCE } from '../documents/performance';
import { getDividendsQuery } from '../fetching/dividends-query';
import { prefetchDashboardTimeseries } from '../fetching/timeseries-query';
import { isAggregated } from '../record/dashboard-key';
import { getBaseDashboard, getTimeseries, getTransactions } from '../store/actions';
import {
  type Dispatch,
  getDashboard,
  getDisplayCurrency,
  type RootState,
} from '../store/dashboard-state';

interface Context {
  uuid: string;
  dispatch: Dispatch;
  getState: () => RootState;
  queryClient: QueryClient;
}

/** Asks anew for everything that is shown of a portfolio. */
export const refetch = async ({ uuid, dispatch, getState, queryClient }: Context) => {
  const { timespan, transactions } = getDashboard(getState(), uuid);
  const { offset, limit } = transactions;
  const isOfPortfolio = (variables: { uuid?: string } | undefined) => variables?.uuid === uuid;

  const main = [
    dispatch(getBaseDashboard({ uuid })),
    queryClient.refetchQueries([getDividendsQuery(uuid).query], {
      onQueryUpdated: ({ variables }) => isAggregated(uuid) || isOfPortfolio(variables),
    }),
    dispatch(getTransactions({ uuid, offset: 0, limit: offset + limit })),
  ];
  queryClient
    .refetchQueries([GET_PORTFOLIO_PERFORMANCE], {
      onQueryUpdated: ({ variables }) =>
        isAggregated(uuid) ? !variables?.uuid : isOfPortfolio(variables),
    })
    // Who shows them shows the failure as well.
    .catch(() => {});
  prefetchDashboardTimeseries(uuid, timespan, queryClient, getDisplayCurrency(getState()));
  dispatch(getTimeseries({ uuid }));
  await Promise.all(main);
};
