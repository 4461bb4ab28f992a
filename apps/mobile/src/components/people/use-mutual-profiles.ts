/*
 * Queries the profiles shared with a username and reshapes the result: other query fields pass
 * through, a null `profiles` becomes undefined, and `isLoading` follows the query's
 * `initialLoading` flag alone.
 */
import { GET_MUTUAL_PROFILES } from '@korvane/profile';
import { useQuery } from '@korvane/query';

type Options = {
  variables: { username: string; search?: string; limit?: number };
  skip?: boolean;
};

/** Whom the signed-in person follows among somebody's followers. */
export const useMutualProfiles = ({ skip, variables }: Options) => {
  const { data, queryStatus, ...query } = useQuery(GET_MUTUAL_PROFILES, {
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
    skip,
    variables,
  });
  return {
    ...query,
    data: data?.profiles ?? undefined,
    isLoading: queryStatus.initialLoading,
  };
};
