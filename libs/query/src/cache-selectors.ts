import type { ApolloCache, OperationVariables } from '@apollo/client';
import type { DeepPartial } from '@apollo/client/utilities';
import { type Document, QueryClient } from './query-client';
import { type QueryOptions, useQuery } from './use-query';

/** A function that reads what a query has left in the cache; it never asks the API. */
export const createStaticSelector =
  <Data, Selected>(
    query: Document<Data, OperationVariables>,
    select: (data: DeepPartial<Data> | null) => Selected,
    { returnPartialData = true }: { returnPartialData?: boolean } = {},
  ) =>
  (source: QueryClient | ApolloCache) => {
    const cache = source instanceof QueryClient ? source.getCache() : source;
    return select(cache.readQuery({ query, returnPartialData }) as DeepPartial<Data> | null);
  };

/** What a query has left in the cache, as far as it is there, and every change of it. */
export const useCacheSelector = <Data, Variables extends OperationVariables>(
  query: Document<Data, Variables>,
  options?: QueryOptions<Data, NoInfer<Variables>>,
) => {
  const { data } = useQuery<Data, Variables>(query, {
    fetchPolicy: 'cache-only',
    returnPartialData: true,
    ...options,
  } as QueryOptions<Data, Variables>);
  return (data ?? null) as DeepPartial<Data> | null;
};
