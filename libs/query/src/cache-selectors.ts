import type { ApolloCache, OperationVariables } from '@apollo/client';
import type { DeepPartial } from '@apollo/client/utilities';
import { type Document, QueryClient } from './query-client';
import { type QueryOptions, useQuery } from './use-query';

/** Creates a function that reads the result of a query from the cache, without asking the API. */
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

/** Follows the cached result of a query, of which parts may be missing, without asking the API. */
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
