/*
 * Loads a list of posts for one set of variables and extends it page by page. The variables built
 * from the filter and the user's languages identify the list in the query, in the cache reads and
 * in the renewal, so all three must use the same object. Paging goes through `fetchNextPage`,
 * which judges progress by what the cache holds after each page.
 */
import { isFetchingMore, type QueryOptions, useFailedPage, useQuery } from '@korvane/query';
import { useUserFeedLanguagesSelector } from '@korvane/settings';
import { nullishItemListToItemList, useDeepMemo } from '@korvane/utils';
import { GET_ACTIVITIES } from '../documents/activity-list';
import type {
  ActivityFragment,
  GetActivitiesQuery,
  GetActivitiesQueryVariables,
} from '../generated';
import { fetchNextPage } from './fetch-next-page';
import { type ActivityListVariables, prepareQueryVariables } from './query-variables';
import { useRenewal } from './use-renewal';

/**
 * Created once, so that the fallback is the same array on each render.
 */
const STUB_ACTIVITIES: ActivityFragment[] = [];

type ListOptions = Pick<
  QueryOptions<GetActivitiesQuery, GetActivitiesQueryVariables>,
  'onCompleted' | 'onError' | 'skip'
> & {
  variables?: ActivityListVariables;
  /** Used when the user has no feed languages. */
  defaultLanguages?: readonly string[];
};

/** A list of posts with paging, filtered by type, instrument or hashtag. */
export const useActivities = ({
  variables: given = {},
  defaultLanguages,
  ...options
}: ListOptions) => {
  const languages = useUserFeedLanguagesSelector(defaultLanguages);
  // The default `{}` is a new object on each render, so the inputs are compared by content.
  const variables = useDeepMemo(
    () => prepareQueryVariables(given, { languages }),
    [given, languages],
  );
  const { client, data, error, loading, networkStatus, queryStatus, ...query } = useQuery(
    GET_ACTIVITIES,
    {
      ...options,
      variables,
      errorPolicy: 'all',
      fetchPolicy: 'cache-and-network',
      notifyOnNetworkStatusChange: true,
    },
  );
  const list = data?.activities;
  const hasMore = list?.hasMore ?? false;
  const length = list?.results?.length ?? 0;
  const fetchingMore = isFetchingMore(networkStatus);

  const [isPageFailed, watchPage] = useFailedPage(JSON.stringify(variables), length);

  const fetchMore = async (extra?: Partial<ActivityListVariables>) => {
    if (!hasMore || fetchingMore) return;
    await fetchNextPage({
      offset: extra?.offset ?? length,
      async fetchPage(offset) {
        // `offset` comes after `extra`, because otherwise each pass of the loop would ask for the
        // caller's offset again.
        const page = await watchPage(query.fetchMore({ variables: { ...extra, offset } }));
        return page.data?.activities;
      },
      // `list` belongs to the render that created this function, so the growth of the list is read
      // from the cache.
      getList: () => client.readQuery({ query: GET_ACTIVITIES, variables }, true)?.activities,
    });
  };

  return {
    activities: nullishItemListToItemList(list?.results, STUB_ACTIVITIES),
    error,
    fetchMore,
    fetchingMore,
    hasMore,
    isPageFailed,
    initialLoading: queryStatus.initialLoading,
    length,
    loading,
    refetch: query.refetch,
    renew: useRenewal(GET_ACTIVITIES, variables),
  };
};
