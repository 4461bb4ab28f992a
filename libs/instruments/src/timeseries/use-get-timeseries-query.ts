import type { TimeSeriesQuery } from '@korvane/gql';
import { type QueryClient, type QueryOptions, useQuery } from '@korvane/query';
import { sleep, TimeseriesPeriod } from '@korvane/utils';
import { GET_TIMESERIES_QUERY } from '../documents/details';
import { PERIODS } from './periods';
import { useQueryErrorRefetch } from './use-query-error-refetch';

export type InstrumentTimeseriesPoint = NonNullable<TimeSeriesQuery['timeseries']>[number];

/** A constant, so that memoised values don't change while there are no prices. */
const NO_POINTS: InstrumentTimeseriesPoint[] = [];

type Variables = { currency: string; isin: string; period: TimeseriesPeriod };

type Options = Pick<QueryOptions, 'onError' | 'pollInterval'> & {
  onCompleted?: (timeseries: InstrumentTimeseriesPoint[]) => void;
  variables: Variables;
};

/** The prices of an instrument over a period, the oldest first. */
export const useGetTimeseriesQuery = ({
  onCompleted,
  onError,
  pollInterval,
  variables,
}: Options) => {
  const { data, error, loading, networkStatus, queryStatus, refetch, startPolling, stopPolling } =
    useQuery(GET_TIMESERIES_QUERY, {
      errorPolicy: 'all',
      fetchPolicy: 'cache-and-network',
      notifyOnNetworkStatusChange: true,
      onCompleted: (answer) => onCompleted?.(answer?.timeseries ?? NO_POINTS),
      onError,
      pollInterval,
      skip: !variables.isin || !variables.currency,
      variables,
    });
  useQueryErrorRefetch({ error, loading, networkStatus, refetch });

  const timeseries = data?.timeseries ?? NO_POINTS;
  return {
    error,
    isInitialLoading: queryStatus.initialLoading,
    isLoading: loading,
    // After an error, it's unknown whether the period is empty.
    isEmpty: Boolean(data) && !error && timeseries.length === 0,
    refetch,
    startPolling,
    stopPolling,
    instrument: data?.instrument,
    eod: data?.eod,
    timeseries,
  };
};

type PrefetchOptions = Omit<Variables, 'period'> & { client: QueryClient };

export const prefetchTimeseries = async ({
  client,
  currency,
  isin,
  period = TimeseriesPeriod.INTRADAY,
}: PrefetchOptions & { period?: TimeseriesPeriod }) => {
  await client.prefetch(GET_TIMESERIES_QUERY, { currency, isin, period });
};

/**
 * Loads all periods except one into the cache, so that the chart can switch between them at once.
 */
export const prefetchAllTimeseries = async ({
  excludedPeriod = TimeseriesPeriod.INTRADAY,
  ...options
}: PrefetchOptions & { excludedPeriod?: TimeseriesPeriod }) => {
  const periods = PERIODS.filter((period) => period !== excludedPeriod);
  await Promise.allSettled(
    periods.map(async (period, index) => {
      // In tasks of their own, because starting a request takes the browser some milliseconds.
      if (index > 0) await sleep(0);
      await prefetchTimeseries({ ...options, period });
    }),
  );
};
