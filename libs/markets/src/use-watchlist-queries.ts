/*
 * Reads watchlists from the server, the user's own and those shared by a code, through hooks for
 * components and prefetch functions that fill the cache beforehand. The hooks show a cached list
 * at once and still ask the server. While an answer is missing they fall back to the previous
 * list, and then to one constant empty array.
 */
import { type QueryClient, type QueryOptions, useQuery, useQueryClient } from '@korvane/query';
import { GET_SHARED_WATCHLIST, GET_WATCHLIST_QUERY } from './documents';
import type {
  GetSharedWatchlistItemsQuery,
  GetSharedWatchlistItemsQueryVariables,
  GetWatchlistItemsQuery,
  GetWatchlistItemsQueryVariables,
} from './generated';

type Options<Data, Variables extends object> = Pick<
  QueryOptions<Data, Variables>,
  'onCompleted' | 'onError' | 'skip'
> & { variables: Variables };

/** An item with everything that its row shows. */
export type WatchlistItem = NonNullable<
  GetSharedWatchlistItemsQuery['watchlist']
>['results'][number];

/** A constant, so that memoised values don't change while there is no list. */
const NO_ITEMS: never[] = [];

/** Loads the whole list in one answer. */
const WHOLE_LIST = { offset: 0, limit: 0 };

/**
 * `prefetchWatchlist` and `useWatchlist` both build their variables here, so a prefetched list is
 * asked for with the same variables as the one on screen.
 */
export const getListVariables = (currency: string, extended: boolean) => ({
  ...WHOLE_LIST,
  currency,
  extended,
});

export const useGetWatchlistItemsQuery = (
  options: Options<GetWatchlistItemsQuery, GetWatchlistItemsQueryVariables>,
) => {
  // `errorPolicy: 'all'` keeps the data that arrives together with errors.
  // `notifyOnNetworkStatusChange` makes `loading` true during a refetch too, which `useWatchlist`
  // needs to notice late answers.
  const { data, previousData, error, loading, refetch } = useQuery(GET_WATCHLIST_QUERY, {
    ...options,
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  // When the currency changes, `data` is empty until the new answer arrives. The previous list
  // stays on screen meanwhile, and `initialLoading` stays false.
  const list = data?.watchlist ?? previousData?.watchlist;
  return {
    count: list?.count ?? 0,
    error,
    initialLoading: loading && !list,
    loading,
    refetch,
    watchlist: list?.results ?? NO_ITEMS,
  };
};

export const useGetSharedWatchlistItemsQuery = (
  options: Options<GetSharedWatchlistItemsQuery, GetSharedWatchlistItemsQueryVariables>,
) => {
  const client = useQueryClient();
  const { data, previousData, error, loading, queryStatus, refetch } = useQuery(
    GET_SHARED_WATCHLIST,
    { ...options, fetchPolicy: 'cache-and-network', notifyOnNetworkStatusChange: true },
  );
  // `profile` has no fallback to `previousData`, but `watchlist` does, as long as there is no
  // `data` at all. An answer with `watchlist: null` gives an empty list.
  return {
    error,
    initialLoading: queryStatus.initialLoading,
    loading,
    profile: data?.watchlist?.profile,
    refetch,
    /** Loads the list again without `loading`, and keeps it if that fails. */
    async renew() {
      // `client.query` knows nothing of the hook's `skip`, so it's tested here.
      if (options.skip) return;
      const { variables } = options;
      await client
        .query(GET_SHARED_WATCHLIST, { fetchPolicy: 'network-only', variables })
        .catch(() => {});
    },
    watchlist: (data ?? previousData)?.watchlist?.results ?? NO_ITEMS,
  };
};

type WatchlistRequest = {
  client: QueryClient;
  currency: string;
  extended: boolean;
  isLoggedIn?: boolean;
  skipIfIsNotLoggedIn?: boolean;
};

export const prefetchWatchlist = async ({
  client,
  currency,
  extended,
  isLoggedIn,
  skipIfIsNotLoggedIn,
}: WatchlistRequest) => {
  // An undefined `isLoggedIn` counts as a guest.
  if (skipIfIsNotLoggedIn && !isLoggedIn) return;
  await client.prefetch(GET_WATCHLIST_QUERY, getListVariables(currency, extended));
};

type SharedRequest = { client: QueryClient; currency: string; code: string };

export const prefetchSharedWatchlist = async ({ client, ...variables }: SharedRequest) => {
  await client.prefetch(GET_SHARED_WATCHLIST, { ...variables, ...WHOLE_LIST });
};
