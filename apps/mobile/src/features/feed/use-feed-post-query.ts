import {
  type ActivityFragment,
  fetchNextPage,
  GET_ACTIVITY_FEED,
  getFeedLanguagesVariables,
  getNonReactiveVariables,
  isActivityAnAdCampaign,
  trackFeedActivities,
} from '@korvane/activities';
import { useIsLoggedIn } from '@korvane/auth';
import { GET_HAS_UNVIEWED_NOTIFICATIONS } from '@korvane/notifications';
import {
  type DocumentNode,
  isFetchingMore,
  isLoading,
  type OperationVariables,
  type TypedDocumentNode,
  useFailedPage,
  useQuery,
  useQueryClient,
} from '@korvane/query';
import { nullishItemListToItemList } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { useState } from 'react';
import { ActivityTab, FEED_ANALYTICS_TYPES } from '../../components/post-list/activity-tab';
import type { ViewedActivities } from '../../components/post-list/use-visited-activities';
import { useFeedLanguages } from '../../store/selectors/settings';
import { useActivitiesExclusion } from './use-activities-exclusion';

/** A question whose answer is called `feed`. */
export type FeedQuery = { query: DocumentNode; variables: OperationVariables };

type Feed = {
  /** Nothing when their service failed or was late. */
  ads?: object | null;
  feed: {
    results?: readonly (ActivityFragment | null)[] | null;
    hasMore?: boolean | null;
    /** Newer posts that wait until somebody wants to see them. */
    collapsed?: number | null;
  } | null;
};

const FIRST_PAGE = { limit: 10, offset: 0 };
const DEFAULT_VARIABLES = { ...FIRST_PAGE, adLimit: 2 };
const WITHOUT_ADS = { variables: { skipAds: true }, data: { ads: null } };
const DEFAULT_QUERY: FeedQuery = { query: GET_ACTIVITY_FEED, variables: {} };

const NO_POSTS: ActivityFragment[] = [];

type Options = {
  type: ActivityTab;
  query?: FeedQuery;
  /** The tab is the one that is shown. */
  active: boolean;
};

/** The posts of one tab of a feed, page by page. */
export const useFeedPostQuery = ({ type, query: base = DEFAULT_QUERY, active }: Options) => {
  const queryClient = useQueryClient();
  const isLoggedIn = useIsLoggedIn();
  const reader = useReader({ active, isLoggedIn });
  const isExcluding = isLoggedIn && type === ActivityTab.TRENDING;
  const [exclude, excludedRef, loadUndisturbed] = useActivitiesExclusion(isExcluding);

  const variables = {
    ...DEFAULT_VARIABLES,
    ...base.variables,
    ...reader.advertising,
    skipAds: !reader.isLoggedIn,
    ordering: type,
    ...getFeedLanguagesVariables({ filter: type, languages: reader.languages }),
  };
  const { client, data, networkStatus, ...query } = useQuery(
    base.query as TypedDocumentNode<Feed, OperationVariables>,
    {
      variables,
      context: base === DEFAULT_QUERY ? { whenLate: WITHOUT_ADS } : undefined,
      fetchPolicy: 'cache-and-network',
      refetchWritePolicy: 'merge',
      errorPolicy: 'all',
      notifyOnNetworkStatusChange: true,
      skip: reader.isOutdated,
    },
  );
  const feed = data?.feed;
  const results = nullishItemListToItemList(feed?.results);
  // Advertisements alone are left when the last person whom a reader follows was blocked.
  const isEmpty = base === DEFAULT_QUERY && results?.every(isActivityAnAdCampaign);
  const posts = isEmpty ? NO_POSTS : results;
  const isFetchMore = isFetchingMore(networkStatus);

  const [isPageFailed, watchPage] = useFailedPage(data);

  const fetchPage = async (offset: number) => {
    const page = await query.fetchMore({
      // Where advertisements fail, the posts are there all the same.
      errorPolicy: 'all',
      variables: {
        ...getNonReactiveVariables(),
        offset,
        fromBackground: false,
        ...(data?.ads === null && WITHOUT_ADS.variables),
      },
    });
    if (!page.data?.feed) throw new Error('The next posts are missing.');
    return page.data.feed;
  };

  const fetchMore = async () => {
    if (!feed?.hasMore || isFetchMore) return;
    // The API counts neither advertisements nor what it leaves out by now.
    const counted = posts?.filter(
      (one) => !isActivityAnAdCampaign(one) && !excludedRef.current.has(one.code),
    );
    await loadUndisturbed(() =>
      fetchNextPage({
        offset: counted?.length ?? 0,
        fetchPage: (offset) => watchPage(fetchPage(offset)),
        getList: () =>
          client.readQuery<Feed>({ query: base.query, variables: query.variables }, true)?.feed,
      }),
    );
  };

  const isFailed = !feed && !query.loading && !reader.isOutdated;
  const refetch = async ({ fromBackground }: { fromBackground?: boolean } = {}) => {
    const result = await query.refetch({
      ...getNonReactiveVariables(),
      ...(!fromBackground && FIRST_PAGE),
      fromBackground,
      // Their service may be the one that is silent; the next pages come without them, too.
      ...(isFailed && WITHOUT_ADS.variables),
    });
    // The posts that a new list no longer has would stay in memory.
    if (!fromBackground) queryClient.getCache().gc();
    // The bell above the feed follows; nobody waits for it.
    if (isLoggedIn && active) {
      queryClient.refetchQueries([GET_HAS_UNVIEWED_NOTIFICATIONS]).catch(() => {});
    }
    return result;
  };

  return {
    data: posts,
    collapsed: feed?.collapsed ?? 0,
    loading: isLoading(networkStatus) || !feed,
    isFetchMore,
    /** Nothing could be loaded. */
    isFailed,
    /** The next page could not be loaded. */
    isPageFailed,
    fetchMore,
    refetch,
    onViewableItemsChanged(info: ViewedActivities) {
      exclude(info);
      if (!FEED_ANALYTICS_TYPES.includes(type)) return;
      const seen = info.viewableItems.filter(({ isViewable }) => isViewable);
      trackFeedActivities(seen.map(({ key }) => ({ code: key })));
    },
  };
};

/**
 * For whom the posts are. When that changes, the shown tab loads at once, and another one when it is
 * shown. What advertisements there were so far is asked only then, or each would load the feed anew.
 */
const useReader = ({ active, isLoggedIn }: { active: boolean; isLoggedIn: boolean }) => {
  const languages = useFeedLanguages();
  const [reader, setReader] = useState(() => ({
    languages,
    isLoggedIn,
    advertising: getNonReactiveVariables(),
  }));
  const isOutdated = isLoggedIn !== reader.isLoggedIn || !isEqual(languages, reader.languages);
  if (isOutdated && active) {
    setReader({ languages, isLoggedIn, advertising: getNonReactiveVariables() });
  }
  return { ...reader, isOutdated };
};
