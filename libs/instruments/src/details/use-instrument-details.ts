import { DividendType, type GetInstrumentDetailsQueryVariables } from '@korvane/gql';
import { type QueryClient, type QueryOptions, useQuery } from '@korvane/query';
import { GET_INSTRUMENT_DETAILS_QUERY } from '../documents/details';

/** The dividend types to request if expected dividends are shown, too. */
export const FORECASTING_QUERY_VARIABLES = [DividendType.REGULAR, DividendType.FORECASTED];

type Options = Pick<QueryOptions, 'skip' | 'fetchPolicy'> & {
  variables: GetInstrumentDetailsQueryVariables;
};

/**
 * Everything that the page of an instrument shows. `details` is empty if there is no such
 * instrument.
 */
export const useInstrumentDetails = ({
  skip,
  variables,
  fetchPolicy = 'cache-and-network',
}: Options) => {
  const { data, error, queryStatus, refetch } = useQuery(GET_INSTRUMENT_DETAILS_QUERY, {
    errorPolicy: 'all',
    fetchPolicy,
    notifyOnNetworkStatusChange: true,
    skip,
    variables,
  });
  return { details: data?.details, error, initialLoading: queryStatus.initialLoading, refetch };
};

type PrefetchOptions = GetInstrumentDetailsQueryVariables & { client: QueryClient };

export const prefetchInstrumentDetails = async ({ client, ...variables }: PrefetchOptions) => {
  await client.prefetch(GET_INSTRUMENT_DETAILS_QUERY, variables);
};
