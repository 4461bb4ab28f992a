export { marketsCacheResolvers } from './cache-resolvers';
export {
  ADD_WATCHLIST_ITEM_MUTATION,
  BASE_WATCHLIST_ITEM,
  DELETE_WATCHLIST_ITEM_MUTATION,
  GET_WATCHLIST_QUERY,
  SHARE_WATCHLIST_MUTATION,
  UPDATE_WATCHLIST_ITEM_MUTATION,
  WATCHLIST_ITEM_WITH_EOD,
} from './documents';
export { useWatchlist } from './use-watchlist';
export { useShareWatchlistMutation } from './use-watchlist-mutations';
export {
  prefetchSharedWatchlist,
  prefetchWatchlist,
  useGetSharedWatchlistItemsQuery,
  type WatchlistItem,
} from './use-watchlist-queries';
