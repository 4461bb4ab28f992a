import type { DividendYieldQuery, GetDividendYieldsQuery } from '@korvane/gql';
import { type QueryClient, type QueryOptions, useQuery } from '@korvane/query';
import { GET_DIVIDEND_YIELDS } from './documents';

/** A constant, so that memoised values don't change while there are no yields. */
export const STUB_YIELDS: NonNullable<GetDividendYieldsQuery['yields']>['results'] = [];

/** Loads everything in one page. */
const EVERYTHING = { limit: 999_999_999 };

type Options = Pick<QueryOptions, 'fetchPolicy' | 'skip'> & { variables?: DividendYieldQuery };

const toVariables = (variables?: DividendYieldQuery) => ({
  query: { ...EVERYTHING, ...variables },
});

/** The dividend yields of instruments, as fractions of their price. */
export const useGetYields = ({ fetchPolicy, skip, variables }: Options) => {
  const { data, loading, queryStatus } = useQuery(GET_DIVIDEND_YIELDS, {
    fetchPolicy,
    skip,
    variables: toVariables(variables),
  });
  return {
    initialLoading: queryStatus.initialLoading,
    loading,
    yields: data?.yields?.results ?? STUB_YIELDS,
  };
};

export const prefetchYields = async (options: {
  client: QueryClient;
  variables?: DividendYieldQuery;
}) => {
  const { data } = await options.client.query(GET_DIVIDEND_YIELDS, {
    fetchPolicy: 'network-only',
    variables: toVariables(options.variables),
  });
  return data?.yields?.results ?? STUB_YIELDS;
};
