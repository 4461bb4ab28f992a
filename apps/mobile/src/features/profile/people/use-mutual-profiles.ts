import { GET_MUTUAL_PROFILES } from '@korvane/profile';
import { type QueryOptions, useQuery } from '@korvane/query';

type Options = Pick<QueryOptions, 'context' | 'skip'> & {
  variables: { username: string; search?: string; limit?: number };
};

/** The followers that a member and the signed-in member have in common. */
export const useMutualProfiles = (options: Options) => {
  const { data, queryStatus, ...query } = useQuery(GET_MUTUAL_PROFILES, {
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
    ...options,
  });
  return {
    ...query,
    data: data?.profiles ?? undefined,
    isLoading: queryStatus.initialLoading,
  };
};
