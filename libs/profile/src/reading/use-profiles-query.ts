import {
  isFetchingMore,
  isRefetching,
  type OperationVariables,
  type TypedDocumentNode,
  useFailedPage,
  useQuery,
} from '@korvane/query';
import { useDebouncedValue } from '@korvane/utils';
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

/** A list of profiles with paging. A search is sent after the user has stopped typing. */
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
  // After a failure, a new attempt begins without the results of an earlier search.
  const isNewSearch = loading && !isRefetching(networkStatus);
  const shown = data ?? (isNewSearch ? (previousData as typeof data) : undefined);
  const results = shown?.profiles?.results ?? [];
  const count = shown?.profiles?.count ?? 0;
  const hasMore = results.length > 0 && results.length < count;
  const isMoreComing = isFetchingMore(networkStatus);

  const [isPageFailed, watchPage] = useFailedPage(JSON.stringify(variables), results.length);

  const fetchMore = async () => {
    // While a search loads, the list still shows the former results.
    if (!data || !hasMore || isMoreComing) return;
    const next = { offset: results.length };
    await watchPage(result.fetchMore({ variables: next })).catch(() => {});
  };

  return [
    { profiles: filter ? results.filter(filter) : results, count },
    {
      isEmpty: !loading && Boolean(data) && results.length === 0,
      error,
      isInitialLoading: queryStatus.initialLoading,
      isFetchingMore: isMoreComing,
      isLoading: loading,
      fetchMore,
      /** Set if the next page couldn't be loaded. Calling it tries again. */
      retryPage: isPageFailed ? fetchMore : undefined,
      /** Loads all shown profiles again, and another page if there were no others. */
      refetch: () => result.refetch({ offset: 0, limit: results.length + (hasMore ? 0 : limit) }),
    },
  ] as const;
};
