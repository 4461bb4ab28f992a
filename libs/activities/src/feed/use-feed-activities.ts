/*
 * Reads the activity feed page by page and, for the home feed, keeps paging in step with what the
 * user has seen. The inner hook runs the query and turns its result into lists that are never
 * missing; the outer one chooses the variables and passes seen posts on to the exclusion hook. The
 * count that comes back from there lowers the offset of the next page.
 */
import { useIsLoggedIn } from '@korvane/auth';
import { useMeHaveProfile } from '@korvane/profile';
import { isFetchingMore, type QueryClient, type QueryOptions, useQuery } from '@korvane/query';
import { GET_ACTIVITY_FEED } from '../documents/feed';
import type {
  ActivityFragment,
  GetActivityFeedQuery,
  GetActivityFeedQueryVariables,
} from '../generated';
import { fetchNextPage } from '../lists/fetch-next-page';
import { ActivityFilterType } from '../vocabulary/activity-filters';
import { isActivityAnAdCampaign } from '../vocabulary/activity-kind';
import {
  FIRST_PAGE,
  getFeedLanguagesVariables,
  getInitialVariables,
  getNonReactiveVariables,
} from './feed-variables';
import { useActivitiesExclusion } from './use-activities-exclusion';
import { trackFeedActivities } from './viewed-feed';

type Variables = Partial<GetActivityFeedQueryVariables>;
type FeedOptions = QueryOptions<GetActivityFeedQuery, GetActivityFeedQueryVariables>;

/** A list that is missing is the same one each time. */
const NOTHING: never[] = [];

interface PrefetchRequest {
  client: QueryClient;
  filter: ActivityFilterType;
  variables?: Variables;
}

export const prefetchFeedActivities = async ({ client, filter, variables }: PrefetchRequest) => {
  // Variables from the caller are spread last, so they win over the initial ones.
  await client.query(GET_ACTIVITY_FEED, {
    variables: { ...getInitialVariables(filter), ...variables },
    errorPolicy: 'all',
    fetchPolicy: 'cache-first',
  });
};

type GetFeedOptions = Pick<FeedOptions, 'onCompleted' | 'onError' | 'skip'> & {
  variables: GetActivityFeedQueryVariables;
};

export const useGetFeedActivities = ({ variables, ...options }: GetFeedOptions) => {
  const { client, data, previousData, error, loading, networkStatus, queryStatus, ...query } =
    useQuery(GET_ACTIVITY_FEED, {
      ...options,
      variables,
      errorPolicy: 'all',
      fetchPolicy: 'cache-first',
      notifyOnNetworkStatusChange: true,
    });
  // While a query with new variables has no data yet, the previous result stays on show.
  const { ads, feed } = data ?? previousData ?? {};
  const hasMore = feed?.hasMore ?? false;
  const fetchingMore = isFetchingMore(networkStatus);

  const fetchMore = async (extra: Variables) => {
    // Does nothing after the last page or while another page is loading.
    if (!hasMore || fetchingMore) return;
    await fetchNextPage({
      offset: extra.feedOffset ?? 0,
      async fetchPage(feedOffset) {
        // feedOffset comes last, so the offset chosen by fetchNextPage replaces the one in extra,
        // which is only the starting point.
        const page = await query.fetchMore({ variables: { ...extra, feedOffset } });
        return page.data?.feed;
      },
      // Reads the cache at the time of the call, under the hook's own variables, not the list
      // captured at render.
      getList: () => client.readQuery({ query: GET_ACTIVITY_FEED, variables }, true)?.feed,
    });
  };

  return {
    ads: {
      count: ads?.count ?? 0,
      data: ads?.results ?? NOTHING,
      length: ads?.results.length ?? 0,
    },
    feed: {
      collapsed: feed?.collapsed ?? 0,
      data: feed?.results ?? NOTHING,
      length: feed?.results?.length ?? 0,
      hasMore,
    },
    error,
    fetchMore,
    fetchingMore,
    initialLoading: queryStatus.initialLoading,
    loading,
    refetch: query.refetch,
  };
};

interface FeedActivitiesOptions {
  selectedFilter: ActivityFilterType;
  languages: string[];
  onRefetch?: () => void;
}

/** The home feed, which knows what was seen of it. */
export const useFeedActivities = ({
  selectedFilter,
  languages,
  onRefetch,
}: FeedActivitiesOptions) => {
  const isKnown = useMeHaveProfile();
  const isLoggedIn = useIsLoggedIn();
  // Unless all three hold, nothing is reported as seen and the offset isn't lowered.
  const isExcluding = isKnown && isLoggedIn && selectedFilter === ActivityFilterType.TRENDING;
  const { exclude, excludedCount } = useActivitiesExclusion({ enabled: isExcluding });
  const { fetchMore, refetch, ...result } = useGetFeedActivities({
    variables: {
      ...getInitialVariables(selectedFilter),
      ...getFeedLanguagesVariables({ filter: selectedFilter, languages }),
      adsSkip: false,
    },
  });

  return {
    ...result,
    fetchMore: () =>
      fetchMore({
        ...getNonReactiveVariables(),
        feedOffset: getNextOffset(result.feed.data, isExcluding ? excludedCount : 0),
      }),
    onActivitiesInView(activities: readonly ActivityFragment[]) {
      exclude(activities);
      trackFeedActivities(activities);
    },
    async refetch({ fromBackground = false } = {}) {
      // Spreading false adds nothing, so a refetch from the background leaves out FIRST_PAGE. If
      // it rejects, onRefetch isn't called.
      await refetch({ ...getNonReactiveVariables(), ...(!fromBackground && FIRST_PAGE) });
      onRefetch?.();
    },
  };
};

/** The API counts neither advertisements nor what it leaves out by now. */
const getNextOffset = (shown: readonly { activity_type: string }[], excludedCount: number) => {
  const loaded = shown.filter((one) => !isActivityAnAdCampaign(one)).length;
  // With 20 shown, 2 of them advertisements, and 5 excluded, the next offset is 18 - 5 = 13. The
  // floor of 0 matters because the excluded count never drops while the hook is mounted, whereas a
  // refetch can shorten the list.
  return excludedCount ? Math.max(0, loaded - excludedCount) : loaded;
};
