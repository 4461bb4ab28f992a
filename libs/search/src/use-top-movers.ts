/*
 * Loads a page of top movers and gives an empty list as long as there is no data.
 */
import type { GetTopMoversQuery, GetTopMoversQueryVariables } from '@korvane/gql';
import { useQuery } from '@korvane/query';
import { GET_TOP_MOVERS } from './documents/top-lists';

export type TopMover = NonNullable<GetTopMoversQuery['getTopMovers']>['items'][number];

/** The instruments that rose, or fell, the most since the last close. */
export const useTopMovers = (variables: GetTopMoversQueryVariables) => {
  // The caller's variables are spread last and win over the first five; a `limit` passed as
  // undefined also replaces the default.
  const { data, error, queryStatus, refetch } = useQuery(GET_TOP_MOVERS, {
    variables: { limit: 5, offset: 0, ...variables },
    fetchPolicy: 'cache-and-network',
  });
  return {
    data: data?.getTopMovers?.items ?? [],
    error,
    initialLoading: queryStatus.initialLoading,
    refetch,
  };
};
