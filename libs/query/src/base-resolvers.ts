import type { FieldMergeFunction, FieldPolicy, StoreObject } from '@apollo/client';
import { excludeQueryVariables } from '@korvane/gql';
import { getSimplePaginator, type PaginatorOptions } from './paginators';

/** Keeps one list for all pages of a root field, whose paging arguments are the excluded ones. */
export const getBaseQueryResolver = (
  queryName: string,
  excluded: string[],
  paginatorOptions?: PaginatorOptions,
): FieldPolicy => ({
  keyArgs: excludeQueryVariables(queryName, excluded),
  merge: getSimplePaginator(paginatorOptions),
});

type Arguments = Record<string, unknown> | null;

/** Removes the object that a mutation has deleted, found by the mutation's arguments. */
export const getBaseDeleteResolver =
  (
    typeName: string,
    mapArguments = ({ args }: { args: Arguments }): Arguments => args,
  ): FieldMergeFunction =>
  (_, incoming, { args, cache }) => {
    const id = cache.identify({ __typename: typeName, ...mapArguments({ args }) } as StoreObject);
    cache.evict({ id });
    cache.gc();
    return incoming;
  };
