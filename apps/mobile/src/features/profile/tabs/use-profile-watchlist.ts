/*
 * Queries a member's watchlist, sorts it by the order field and reports whether it is worth
 * showing.
 */
import { useQuery } from '@korvane/query';
import { sortBy } from 'es-toolkit/array';
import { GET_PROFILE_WATCHLIST } from '../documents';

type Options = { skip: boolean; variables: { username: string; currency: string } };

/** A member's watchlist in its own order. An unchanged default watchlist isn't shown. */
export const useProfileWatchlist = (options: Options) => {
  // With this error policy, data that arrives along with errors is kept, so error and a filled
  // watchlist can occur together.
  const { data, error, queryStatus, refetch } = useQuery(GET_PROFILE_WATCHLIST, {
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
    ...options,
  });
  const watchlist = sortBy(data?.profile?.watchlist ?? [], ['order']);
  // One entry that isn't a default is enough for showWatchlist; an empty watchlist gives false.
  return {
    error,
    loading: queryStatus.initialLoading,
    refetch,
    showWatchlist: watchlist.some(({ is_default }) => !is_default),
    watchlist,
  };
};

export type ProfileWatchlistItem = ReturnType<typeof useProfileWatchlist>['watchlist'][number];
