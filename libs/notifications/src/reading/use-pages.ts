import { fetchNextPage } from '@korvane/activities';
import {
  getGraphQlNativeErrorStatusCode,
  type OperationVariables,
  type QueryOptions,
  type TypedDocumentNode,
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
  /** How many of the loaded entries the API still counts; all, if nothing is said. */
  getOffset?: (items: readonly Item[]) => number;
  /** Asks for more even when all is there. */
  isNeverComplete?: boolean;
};

const NOTHING: never[] = [];
const countAll = ({ length }: readonly unknown[]) => length;

/** A list that is continued page by page, while new entries may push the others down. */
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

  /** How many newer ones the API counts before the first of this list. */
  const newer = useRef({ first: items[0], count: 0 });

  // Lists tell of their end more than once before anybody has drawn that more is coming.
  const alone = useOneAtATime();
  const fetchMore = async () => {
    if (items.length >= count && !isNeverComplete) return;
    const skipped = newer.current.first === items[0] ? newer.current.count : 0;
    const expected = count - (items.length - getOffset(items));
    await alone(async () => {
      await fetchNextPage({
        offset: getOffset(items) + skipped,
        async fetchPage(offset) {
          const page = await result.fetchMore({
            variables: { offset } as unknown as Partial<Variables>,
          });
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
      // Where one has gone, the next has slipped past the page.
      if (held?.results && (held.count ?? 0) < expected) {
        const whole = { ...variables, limit: held.results.length, offset: 0 } as Variables;
        await client
          .query({ query, variables: whole, fetchPolicy: 'network-only' })
          .catch(() => {});
      }
    });
  };

  return {
    data: items,
    count,
    loading,
    initialLoading: queryStatus.initialLoading,
    /** There was no answer, and nothing is known from before. */
    hasFailed: Boolean(error) && !list,
    /** What it belongs to doesn't exist any longer. */
    isGone: getGraphQlNativeErrorStatusCode(error) === 404,
    fetchMore,
    refetch,
  };
};
