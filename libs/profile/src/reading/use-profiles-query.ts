import {
  isFetchingMore,
  type OperationVariables,
  type TypedDocumentNode,
  useQuery,
} from '@korvane/query';
import { useDebouncedValue, useOneAtATime } from '@korvane/utils';
import { uniqBy } from 'es-toolkit/array';
import type { BaseProfileFragment } from '../generated';

const PAGE = { limit: 10, offset: 0 };

interface Profiles<Profile> {
  profiles: { count: number; results: Profile[] } | null;
}

interface Options<Profile, Variables> {
  variables?: Variables;
  skip?: boolean;
  filter?: (profile: Profile) => boolean;
}

/** A list of people, page after page, that waits with a search until the typing pauses. */
export const useProfilesQuery = <
  Variables extends OperationVariables,
  Profile extends { id: number } = BaseProfileFragment,
>(
  document: TypedDocumentNode<Profiles<Profile>, Variables>,
  { filter, skip, variables }: Options<Profile, NoInfer<Variables>> = {},
) => {
  const { limit } = { ...PAGE, ...variables };
  const search = useDebouncedValue(String(variables?.search ?? ''));
  const result = useQuery<Profiles<Profile>>(document as TypedDocumentNode<Profiles<Profile>>, {
    errorPolicy: 'all',
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip,
    variables: { ...PAGE, ...variables, search },
  });
  const { data, error, loading, networkStatus, previousData, queryStatus } = result;
  const shown = data ?? (loading ? (previousData as typeof data) : undefined);
  const results = shown?.profiles?.results ?? [];
  const count = shown?.profiles?.count ?? 0;
  const isMoreComing = isFetchingMore(networkStatus);

  // Lists tell of their end more than once before anybody has drawn that more is coming.
  const alone = useOneAtATime();
  const fetchMore = async (options?: Parameters<typeof result.fetchMore>[0]) => {
    if (results.length >= count || isMoreComing) return;
    await alone(() => result.fetchMore(options ?? { variables: { offset: results.length } }));
  };

  // Whoever came between two pages has pushed others into the next one.
  const profiles = uniqBy(results, ({ id }) => id);
  return [
    { profiles: filter ? profiles.filter(filter) : profiles, count },
    {
      isEmpty: !loading && Boolean(data) && results.length === 0,
      error,
      isInitialLoading: queryStatus.initialLoading,
      isFetchingMore: isMoreComing,
      isLoading: loading,
      fetchMore,
      /** All that is shown; of an empty list the first page. */
      refetch: () => result.refetch({ offset: 0, limit: results.length || limit }),
    },
  ] as const;
};
