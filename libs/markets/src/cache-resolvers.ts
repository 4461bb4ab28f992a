import {
  type CacheResolvers,
  DataIds,
  type FieldFunctionOptions,
  type FieldMergeFunction,
  getBaseQueryResolver,
  type QueryClientCache,
  type Reference,
} from '@korvane/query';
import { getReorderedList } from './reordered-list';

type Item = { isin: string };
type List = { count?: number; results?: readonly Item[] } | null;

/**
 * The new list decides which items there are, and their order. Known fields of an item are kept, so
 * that a query without prices doesn't remove them from components that show them.
 */
const joinLists: FieldMergeFunction<List> = (
  existing,
  incoming,
  { existingData, mergeObjects },
) => {
  // A refetch passes no `existing` value, but the cache still has the old one.
  const held = existing ?? (existingData as List | undefined);
  const heldItems = new Map(held?.results?.map((item) => [item.isin, item]));
  return (
    incoming && {
      ...incoming,
      results: incoming.results?.map((item) => {
        const heldItem = heldItems.get(item.isin);
        return heldItem ? mergeObjects(heldItem, item) : item;
      }),
    }
  );
};

/**
 * Changes the watchlist and its copy in the user's own profile. Also runs for the optimistic
 * result. If the request fails, the cache undoes this change as well.
 */
const changeList = (
  { cache, readField }: Pick<FieldFunctionOptions, 'cache' | 'readField'>,
  change: (items: readonly Item[]) => readonly Item[],
) => {
  (cache as QueryClientCache).safeQueryModify({
    fields: {
      getWatchlistItems(list: List) {
        if (!list?.results) return list;
        const results = change(list.results);
        return { ...list, results, count: results.length };
      },
    },
  });
  const me = readField<Reference>('getMyProfile', { __ref: DataIds.ROOT_QUERY });
  if (!me) return;
  cache.modify<{ watchlist: readonly Item[] | null }>({
    id: me.__ref,
    fields: { watchlist: (items) => items && change(items as readonly Item[]) },
  });
};

const without = (items: readonly Item[], isin: unknown) =>
  items.filter((item) => item.isin !== isin);

export const marketsCacheResolvers = {
  queries: {
    getWatchlistItems: {
      ...getBaseQueryResolver('getWatchlistItems', ['payload']),
      merge: joinLists,
    },
  },
  mutations: {
    addWatchlistItem: {
      merge(_, incoming: Item | null, options) {
        const item = incoming && { ...incoming, is_default: false };
        if (item) changeList(options, (items) => [...without(items, item.isin), item]);
        return incoming;
      },
    },
    deleteWatchlistItem: {
      merge(_, incoming, options) {
        changeList(options, (items) => without(items, options.args?.isin));
        return incoming;
      },
    },
    updateWatchlistItem: {
      merge(_, incoming, options) {
        const { args } = options;
        const place = { isin: args?.isin, order: args?.payload.order };
        changeList(options, (items) => getReorderedList(items, place));
        return incoming;
      },
    },
  },
  types: {
    // An item has no id, because the same instrument has another place in the lists of other
    // members.
    WatchlistItem: { keyFields: false },
  },
} satisfies CacheResolvers;
