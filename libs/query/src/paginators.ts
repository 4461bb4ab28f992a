import type { FieldMergeFunction } from '@apollo/client';
import type { FieldMergeFunctionOptions } from '@apollo/client/cache';
import { uniqBy } from 'es-toolkit/array';
import { isNextPage } from './query-operation';

type Item = Readonly<Record<string, unknown>>;

/** A part of a list, as the API sends it. It has no results if only the count was requested. */
interface Page {
  results?: readonly Item[] | null;
  count?: number | null;
  /** The offset of the first loaded entry. */
  pointer?: number;
}

export interface PaginatorOptions {
  /**
   * The member that identifies an entry; "__ref" for objects with an entry of their own in the
   * cache.
   */
  uniqBy?: string;
}

interface JoinOptions {
  /** The entries in the cache. */
  held: readonly Item[];
  page: readonly Item[];
  offset: number | undefined;
  /** The page continues the list. */
  isNext: boolean;
  limit: number | undefined;
  /** The offset of the first held entry. */
  pointer: number;
  /** How many entries were loaded, including those that have been deleted since. */
  size: number;
  count: number;
}

/** Creates the cache rule that joins a page with the pages loaded before. */
const createPaginator =
  (join: (options: JoinOptions) => object): FieldMergeFunction<Page> =>
  (existing, incoming, { args, canRead, existingData, variables }: FieldMergeFunctionOptions) => {
    if (!incoming) return incoming;
    const { results: page, ...rest } = incoming;
    // Only a count was requested, so the list stays. In a refetch, only `existingData` has it.
    if (!page) return { ...incoming, ...(existingData as Page | undefined), ...rest };
    return {
      ...incoming,
      ...join({
        held: (existing?.results ?? []).filter(canRead),
        page,
        offset: args?.offset,
        isNext: isNextPage({ args, variables }),
        limit: args?.limit,
        pointer: existing?.pointer ?? 0,
        size: existing?.results?.length ?? 0,
        count: incoming.count ?? 0,
      }),
    };
  };

const unique = (items: readonly Item[], key = '') => uniqBy(items, (item) => item?.[key] ?? item);

/** Appends each further page at the end, for lists whose offset isn't a position in them. */
export const getSimplePaginator = ({ uniqBy: key }: PaginatorOptions = {}) =>
  createPaginator(({ held, page, isNext }) => ({
    results: isNext ? unique([...held, ...page], key) : page,
  }));

/** Puts a page at its offset, and says whether the API has more. */
export const getBasePaginator = ({ uniqBy: key }: PaginatorOptions = {}) =>
  createPaginator(({ held, page, offset = 0, count }) => {
    const results = unique([...held.slice(0, offset), ...page], key);
    // A page without new entries is the last one, even if the count is higher.
    return { results, hasMore: results.length < count && results.length > offset };
  });

/**
 * Keeps a part of a list that may begin anywhere, and extends it at both ends. A page without an
 * offset replaces it.
 */
export const continuousBiDirectionalPaginator = createPaginator(
  ({ held, page, offset, limit, pointer, size }) => {
    if (offset === undefined) return { results: page, pointer };
    const isUpToWindow = offset === 0 && pointer > 0 && limit === pointer;
    if (isUpToWindow) return { results: unique([...page, ...held], '__ref'), pointer: 0 };
    // Another screen may have loaded a later page; joined, the list would have a gap.
    const isApart = offset > pointer + size;
    if (offset === 0 || !held.length || isApart) return { results: page, pointer: offset };
    return { results: unique([...held, ...page], '__ref'), pointer };
  },
);

export const biDirectionalPaginator = continuousBiDirectionalPaginator;

/** Whether more entries may follow: yes, unless the page has fewer than its limit. */
export const isHasMore = (received: number, limit?: number | null) =>
  limit == null || received >= limit;
