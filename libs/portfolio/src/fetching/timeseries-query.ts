import type { GetDashboardTimeSeriesQuery } from '@korvane/gql';
import type { OperationVariables, QueryClient, TypedDocumentNode } from '@korvane/query';
import { userCurrencySelector } from '@korvane/settings';
import type { TimeseriesPeriod } from '@korvane/utils';
import {
  GET_AGGREGATED_TIMESERIES,
  GET_SHARED_AGGREGATED_TIMESERIES,
  GET_TIMESERIES,
} from '../documents/performance';
import { isAggregated, isSharedAggregated } from '../record/dashboard-key';
import type { TimeseriesPoint } from '../record/dashboard-record';
import { FRESH_FOR_STORE } from './fresh';

const choose = (key: string) => {
  if (isSharedAggregated(key)) {
    return { query: GET_SHARED_AGGREGATED_TIMESERIES, own: { code: key } };
  }
  if (isAggregated(key)) return { query: GET_AGGREGATED_TIMESERIES, own: {} };
  return { query: GET_TIMESERIES, own: { uuid: key } };
};

/** The query and variables for the value of a portfolio over time. The caller adds the period. */
export const getTimeseriesQuery = (key: string, queryClient: QueryClient, currency?: string) => {
  const { query, own } = choose(key);
  return {
    query: query as TypedDocumentNode<GetDashboardTimeSeriesQuery, OperationVariables>,
    variables: { ...own, currency: currency || userCurrencySelector(queryClient) },
  };
};

export const fetchTimeseries = async (
  key: string,
  period: TimeseriesPeriod,
  queryClient: QueryClient,
  currency?: string,
): Promise<TimeseriesPoint[]> => {
  const { query, variables } = getTimeseriesQuery(key, queryClient, currency);
  const { data } = await queryClient.query(query, {
    ...FRESH_FOR_STORE,
    variables: { ...variables, period },
  });
  return data?.timeseries ?? [];
};
