import { fetchNextPage } from '@korvane/activities';
import {
  type OperationVariables,
  type QueryOptions,
  type TypedDocumentNode,
  useQuery,
} from '@korvane/query';
import { useOneAtATime } from '@korvane/utils';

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

/** A list that is continued page by page, while new entries may push the others down. */
export const usePages = <Data, Variables extends OperationVariables, Item>(
  query: TypedDocumentNode<Data, Variables>,
  {
    select,
    getOffset = ({ length }) => length,
    isNeverComplete = false,
    ...options
  }: Options<Data, Variables, Item>,
) => {
  const result = useQuery(query, { fetchPolicy: 'cache-and-network', ...options });
  const { client, data, error, loading, queryStatus, refetch, variables } = result;
  const list = select(data);
  const items = list?.results ?? NOTHING;
  const count = list?.count ?? 0;

  // Lists tell of their end more than once before anybody has drawn that more is coming.
  const alone = useOneAtATime();
  const fetchMore = async () => {
    if (items.length >= count && !isNeverComplete) return;
    await alone(() =>
      fetchNextPage({
        offset: getOffset(items),
        async fetchPage(offset) {
          const page = await result.fetchMore({
            variables: { offset } as unknown as Partial<Variables>,
          });
          return select(page.data);
        },
        getList() {
          const current = select(
            client.readQuery<Data>({ query, variables: variables as Variables }, true) ?? undefined,
          );
          const results = current?.results ?? NOTHING;
          return { results, hasMore: results.length < (current?.count ?? 0) };
        },
      }),
    );
  };

  return {
    data: items,
    count,
    loading,
    initialLoading: queryStatus.initialLoading,
    /** There was no answer, and nothing is known from before. */
    hasFailed: Boolean(error) && !list,
    fetchMore,
    refetch,
  };
};
