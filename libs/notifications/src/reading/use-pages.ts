import { fetchNextPage } from '@korvane/activities';
import {
  FOR_SCREENS,
  getGraphQlNativeErrorStatusCode,
  type OperationVariables,
  type QueryOptions,
  type TypedDocumentNode,
  useFailedPage,
  useQuery,
} from '@korvane/query';
import { useOneAtATime } from '@korvane/utils';
import { useRef } from 'react';

interface List<Item> {
  count: number | null;
  results: readonly Item[] | null;
}

type Options<Data, Variables extends OperationVariables, Item> = Omit<
  QueryOptions<Data, Variables>,
  'variables'
> & {
  variables: Variables;
  select: (data: Data | undefined) => List<Item> | null | undefined;
  /** The number of loaded entries that the API still counts. By default, all of them. */
  getOffset?: (items: readonly Item[]) => number;
  /** Whether to request another page even if all entries are loaded. */
  isNeverComplete?: boolean;
};

const NOTHING: never[] = [];
const countAll = ({ length }: readonly unknown[]) => length;

/** A list with paging. New entries at the top may move others to later pages. */
export const usePages = <Data, Variables extends OperationVariables, Item>(
  query: TypedDocumentNode<Data, Variables>,
  {
    select,
    getOffset = countAll,
    isNeverComplete = false,
    ...options
  }: Options<Data, Variables, Item>,
) => {
  const result = useQuery(query, { fetchPolicy: 'cache-and-network', ...options });
  const { client, data, error, loading, queryStatus, refetch, variables } = result;
  const list = select(data);
  const items = list?.results ?? NOTHING;
  const count = list?.count ?? 0;

  const readList = () =>
    select(client.readQuery<Data>({ query, variables: variables as Variables }, true) ?? undefined);

  /** The number of entries that the API counts before the first one of this list. */
  const newer = useRef({ first: items[0], count: 0 });

  const [isPageFailed, watchPage] = useFailedPage(JSON.stringify(variables), items.length);

  /** Loads as many entries again as are shown. Resolves with nothing after a failure. */
  const renew = () => {
    const limit = Math.max(readList()?.results?.length ?? 0, variables.limit);
    return client
      .query({
        query,
        context: { ...options.context, ...FOR_SCREENS },
        fetchPolicy: 'network-only',
        variables: { ...variables, limit, offset: 0 } as Variables,
      })
      .catch(() => undefined);
  };

  // Lists report their end several times before React has rendered that the next page is loading.
  const alone = useOneAtATime();
  const fetchMore = async () => {
    if (items.length >= count && !isNeverComplete) return;
    const skipped = newer.current.first === items[0] ? newer.current.count : 0;
    const expected = count - (items.length - getOffset(items));
    await alone(async () => {
      await fetchNextPage({
        offset: getOffset(items) + skipped,
        async fetchPage(offset) {
          const next = { offset } as unknown as Partial<Variables>;
          const page = await watchPage(result.fetchMore({ variables: next }));
          const received = select(page.data);
          const held = readList()?.results ?? NOTHING;
          const end = offset + (received?.results?.length ?? 0);
          newer.current = { first: held[0], count: Math.max(0, end - getOffset(held)) };
          return received;
        },
        getList() {
          const current = readList();
          const results = current?.results ?? NOTHING;
          return { results, hasMore: results.length < (current?.count ?? 0) };
        },
      });
      const held = readList();
      // When an entry was deleted, the following ones have moved up and one is missing. Therefore
      // the whole list is loaded again.
      if (held?.results && (held.count ?? 0) < expected) await renew();
    });
  };

  return {
    data: items,
    count,
    loading,
    initialLoading: queryStatus.initialLoading,
    /** Loading has failed, and no earlier result is cached. */
    hasFailed: Boolean(error) && !list,
    /** The record that the list belongs to no longer exists. */
    isGone: getGraphQlNativeErrorStatusCode(error) === 404,
    fetchMore,
    /** Set if the next page couldn't be loaded. Calling it tries again. */
    retryPage: isPageFailed ? fetchMore : undefined,
    refetch,
    renew,
  };
};
