import type { IntradayPerformanceFragment } from '@korvane/gql';
import {
  type OperationVariables,
  type QueryClient,
  type TypedDocumentNode,
  withoutClientFields,
} from '@korvane/query';
import { userCurrencySelector, userLanguageSelector } from '@korvane/settings';
import {
  GET_AGGREGATED_DASHBOARD,
  GET_DASHBOARD,
  GET_SHARED_AGGREGATED_DASHBOARD,
  GET_SHARED_DASHBOARD,
} from '../documents/contents';
import { isAggregated, isShared, isSharedAggregated } from '../record/dashboard-key';
import type { DashboardContents } from '../record/dashboard-record';

export interface DashboardAnswer {
  dashboard: DashboardContents | null;
  intraday: IntradayPerformanceFragment[] | null;
}

interface DashboardQuery {
  query: TypedDocumentNode<DashboardAnswer, OperationVariables>;
  variables: { currency: string; lang: string } & Record<string, unknown>;
}

const choose = (key: string) => {
  if (isAggregated(key)) {
    return { query: GET_AGGREGATED_DASHBOARD, own: { withIntradayPerformance: true } };
  }
  if (isShared(key)) return { query: GET_SHARED_DASHBOARD, own: { code: key } };
  if (isSharedAggregated(key)) {
    return { query: GET_SHARED_AGGREGATED_DASHBOARD, own: { code: key } };
  }
  return { query: GET_DASHBOARD, own: { uuid: key } };
};

/**
 * The query and variables for the contents of a portfolio. Without a currency, the user's own is
 * used.
 */
export const getDashboardQuery = (
  key: string,
  queryClient: QueryClient,
  currency?: string,
): DashboardQuery => {
  const { query, own } = choose(key);
  return {
    query: withoutClientFields(query) as DashboardQuery['query'],
    variables: {
      ...own,
      currency: currency || userCurrencySelector(queryClient),
      lang: userLanguageSelector(queryClient),
    },
  };
};
