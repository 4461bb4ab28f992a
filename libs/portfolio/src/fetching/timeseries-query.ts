import type { GetDashboardTimeSeriesQuery } from '@korvane/gql';
import type { OperationVariables, QueryClient, TypedDocumentNode } from '@korvane/query';
import { userCurrencySelector } from '@korvane/settings';
import { TimeseriesPeriod } from '@korvane/utils';
import {
  GET_AGGREGATED_TIMESERIES,
  GET_SHARED_AGGREGATED_TIMESERIES,
  GET_TIMESERIES,
} from '../documents/performance';
import { isAggregated, isSharedAggregated } from '../record/dashboard-key';
import type { TimeseriesPoint } from '../record/dashboard-record';
import { FRESH } from './fresh';

export type TimeseriesFetchPolicy = 'cache-first' | 'network-only';

const choose = (key: string) => {
  if (isSharedAggregated(key)) {
    return { query: GET_SHARED_AGGREGATED_TIMESERIES, own: { code: key } };
  }
  if (isAggregated(key)) return { query: GET_AGGREGATED_TIMESERIES, own: {} };
  return { query: GET_TIMESERIES, own: { uuid: key } };
};

/** What asks for the value of a portfolio over time, but for the period. */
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
  fetchPolicy: TimeseriesFetchPolicy = FRESH.fetchPolicy,
): Promise<TimeseriesPoint[]> => {
  const { query, variables } = getTimeseriesQuery(key, queryClient, currency);
  const { data } = await queryClient.query(query, {
    ...(fetchPolicy === FRESH.fetchPolicy ? FRESH : { fetchPolicy }),
    variables: { ...variables, period },
  });
  return data?.timeseries ?? [];
};

/**
 * Lets the cache know all other periods, so that the chart can change to them at once. They come one
 * by one, since the rest of the page waits for the same line.
 */
export const prefetchDashboardTimeseries = async (
  key: string,
  period: TimeseriesPeriod,
  queryClient: QueryClient,
  currency?: string,
) => {
  for (const other of Object.values(TimeseriesPeriod)) {
    // Whoever wants a period that didn't come asks for it again.
    if (other !== period) {
      await fetchTimeseries(key, other, queryClient, currency).catch(() => {});
    }
  }
};
