import {
  type CacheResolvers,
  type FieldFunctionOptions,
  type FieldMergeFunction,
  getBaseQueryResolver,
  type QueryClientCache,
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

/** Runs for the optimistic result too, whose change goes again with it when the request fails. */
const changeList = (
  cache: FieldFunctionOptions['cache'],
  change: (items: readonly Item[]) => readonly Item[],
) =>
  (cache as QueryClientCache).safeQueryModify({
    fields: {
      getWatchlistItems(list: List) {
        if (!list?.results) return list;
        const results = change(list.results);
        return { ...list, results, count: results.length };
      },
    },
  });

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
      merge(_, incoming: Item | null, { cache }) {
        if (incoming) changeList(cache, (items) => [...without(items, incoming.isin), incoming]);
        return incoming;
      },
    },
    deleteWatchlistItem: {
      merge(_, incoming, { args, cache }) {
        changeList(cache, (items) => without(items, args?.isin));
        return incoming;
      },
    },
    updateWatchlistItem: {
      merge(_, incoming, { args, cache }) {
        const place = { isin: args?.isin, order: args?.payload.order };
        changeList(cache, (items) => getReorderedList(items, place));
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
