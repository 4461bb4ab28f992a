import type { FieldMergeFunction, FieldPolicy, StoreObject } from '@apollo/client';
import { excludeQueryVariables } from '@korvane/gql';
import { getSimplePaginator, type PaginatorOptions } from './paginators';

/**
 * The cache rule of a paged root field: one list for all pages. `excluded` names the paging
 * arguments.
 */
export const getBaseQueryResolver = (
  queryName: string,
  excluded: string[],
  paginatorOptions?: PaginatorOptions,
): FieldPolicy => ({
  keyArgs: excludeQueryVariables(queryName, excluded),
  merge: getSimplePaginator(paginatorOptions),
});

type Arguments = Record<string, unknown> | null;

/**
 * The cache rule of a mutation that deletes an object, which it finds by the mutation's arguments.
 */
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
