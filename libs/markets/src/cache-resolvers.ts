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
 * The answer says what is on the list and in which order; what it doesn't tell of an item stays, so
 * that a question for the names alone takes nothing from whoever shows prices.
 */
const joinLists: FieldMergeFunction<List> = (
  existing,
  incoming,
  { existingData, mergeObjects },
) => {
  // A refetch hides what is held, to begin anew.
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
 * One's own profile shows the list, too. Runs for the optimistic result as well, whose change goes
 * again with it when the request fails.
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
    // The same instrument stands on other people's lists in another place: an item is only itself
    // within its list.
    WatchlistItem: { keyFields: false },
  },
} satisfies CacheResolvers;
