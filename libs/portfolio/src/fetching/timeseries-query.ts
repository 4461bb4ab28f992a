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
 * Loads all other periods into the cache, so that the chart can switch to them at once. They are
 * requested one by one, so that they don't delay other requests of the page.
 */
export const prefetchDashboardTimeseries = async (
  key: string,
  period: TimeseriesPeriod,
  queryClient: QueryClient,
  currency?: string,
) => {
  for (const other of Object.values(TimeseriesPeriod)) {
    // A period that fails is requested again when it's selected.
    if (other !== period) {
      await fetchTimeseries(key, other, queryClient, currency).catch(() => {});
    }
  }
};
