import type { FieldMergeFunction } from '@apollo/client';
import type { FieldMergeFunctionOptions } from '@apollo/client/cache';
import { uniqBy } from 'es-toolkit/array';
import { isNextPage } from './query-operation';

type Item = Readonly<Record<string, unknown>>;

/** An answer that brings a part of a list; a question for the count alone brings no results. */
interface Page {
  results?: readonly Item[] | null;
  count?: number | null;
  /** Where a list begins whose first entries haven't been loaded. */
  pointer?: number;
}

export interface PaginatorOptions {
  /** The member that tells entries apart; "__ref" for objects that are cached by themselves. */
  uniqBy?: string;
}

interface Joint {
  held: readonly Item[];
  page: readonly Item[];
  offset: number | undefined;
  /** The page continues the list. */
  isNext: boolean;
  limit: number | undefined;
  /** Where the held entries begin. */
  pointer: number;
  /** How many were held, with those that have been removed since. */
  size: number;
  count: number;
}

/** Builds the rule by which the cache joins a page to the part of the list it holds. */
const createPaginator =
  (join: (joint: Joint) => object): FieldMergeFunction<Page> =>
  (existing, incoming, { args, canRead, existingData, variables }: FieldMergeFunctionOptions) => {
    if (!incoming) return incoming;
    const { results: page, ...rest } = incoming;
    // A refetch hides what is held, to begin anew; a count begins nothing.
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

/** Appends a further page to all that is held, for lists whose offset isn't a place in them. */
export const getSimplePaginator = ({ uniqBy: key }: PaginatorOptions = {}) =>
  createPaginator(({ held, page, isNext }) => ({
    results: isNext ? unique([...held, ...page], key) : page,
  }));

/** Puts a page at its offset, and says whether the API has more. */
export const getBasePaginator = ({ uniqBy: key }: PaginatorOptions = {}) =>
  createPaginator(({ held, page, offset = 0, count }) => {
    const results = unique([...held.slice(0, offset), ...page], key);
    // A page that adds nothing is the last one, whatever was counted.
    return { results, hasMore: results.length < count && results.length > offset };
  });

/** Extends a window of a list at either end; a list written without an offset is taken as it is. */
export const continuousBiDirectionalPaginator = createPaginator(
  ({ held, page, offset, limit, pointer, size }) => {
    if (offset === undefined) return { results: page, pointer };
    const isUpToWindow = offset === 0 && pointer > 0 && limit === pointer;
    if (isUpToWindow) return { results: unique([...page, ...held], '__ref'), pointer: 0 };
    // Another screen may have asked for a page further on; between them would lie a hole.
    const isApart = offset > pointer + size;
    if (offset === 0 || !held.length || isApart) return { results: page, pointer: offset };
    return { results: unique([...held, ...page], '__ref'), pointer };
  },
);

export const biDirectionalPaginator = continuousBiDirectionalPaginator;

/** Whether more may follow: only a page that wasn't filled says no. */
export const isHasMore = (received: number, limit?: number | null) =>
  limit == null || received >= limit;
