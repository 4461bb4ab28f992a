/*
 * Loads the posts of one profile and pages through them. The cached feed stays complete, while
 * callers get a filtered copy in `data`, so `data` can be shorter than `length`. Further pages go
 * through `fetchNextPage`, which checks the cached feed and not the filtered copy.
 */
import { isFetchingMore, useFailedPage, useQuery } from '@korvane/query';
import { nullishItemListToItemList } from '@korvane/utils';
import { GET_PROFILE_ACTIVITIES } from '../documents/profile-activities';
import type { ActivityFragment, GetProfileActivitiesQueryVariables } from '../generated';
import { fetchNextPage } from './fetch-next-page';
import { useRenewal } from './use-renewal';

/**
 * Defined outside the hook so that renders without results pass the same fallback.
 */
const NO_ACTIVITIES: ActivityFragment[] = [];

interface Options {
  defaultVariables: GetProfileActivitiesQueryVariables;
  skip?: boolean;
}

/**
 * The posts that a member has written or bookmarked. The member's own pinned post is left out,
 * because it is shown above the list.
 */
export const useProfileActivitiesQuery = ({
  defaultVariables: variables,
  skip = false,
}: Options) => {
  const { client, data, error, networkStatus, queryStatus, ...query } = useQuery(
    GET_PROFILE_ACTIVITIES,
    {
      variables,
      skip,
      errorPolicy: 'all',
      fetchPolicy: 'cache-and-network',
      notifyOnNetworkStatusChange: true,
    },
  );
  const feed = data?.feed;
  // With `bookmark_profile` set, pinned posts stay, because a bookmarked post may also be a pinned
  // one.
  const activities = nullishItemListToItemList(feed?.results, NO_ACTIVITIES).filter(
    ({ pinned }) => !pinned || variables.bookmark_profile,
  );
  const isFetchMore = isFetchingMore(networkStatus);

  const [isPageFailed, watchPage] = useFailedPage(JSON.stringify(variables), activities.length);

  const fetchMore = async () => {
    // A feed that hasn't arrived has no `hasMore`, so a call before the first answer does nothing.
    if (query.loading || !feed?.hasMore) return;
    await fetchNextPage({
      offset: activities.length,
      async fetchPage(offset) {
        const page = await watchPage(query.fetchMore({ variables: { offset } }));
        return page.data?.feed;
      },
      // Read again after each page, because `feed` keeps the value of the render in which
      // `fetchMore` was created.
      getList: () => client.readQuery({ query: GET_PROFILE_ACTIVITIES, variables }, true)?.feed,
    });
  };

  return {
    data: activities,
    count: feed?.count ?? 0,
    error,
    fetchMore,
    isFetchMore,
    isPageFailed,
    /** The number of loaded posts, including the pinned one. */
    length: feed?.results?.length ?? 0,
    loading: queryStatus.initialLoading,
    refetch: query.refetch,
    renew: useRenewal(GET_PROFILE_ACTIVITIES, variables),
  };
};
