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

/** A query whose result has the alias `feed`. */
export type FeedQuery = { query: DocumentNode; variables: OperationVariables };

type Feed = {
  /** Null if the ads failed or came too late. */
  ads?: object | null;
  feed: {
    results?: readonly (ActivityFragment | null)[] | null;
    hasMore?: boolean | null;
    /** The number of newer posts that aren't shown yet. */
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
  /** Whether this tab is the selected one. */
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
      retry: (): unknown => isFailed && refetch(),
    },
  );
  const feed = data?.feed;
  const results = nullishItemListToItemList(feed?.results);
  // After the last followed member was blocked, only ads may be left in the cached list.
  const isEmpty = base === DEFAULT_QUERY && results?.every(isActivityAnAdCampaign);
  const posts = isEmpty ? NO_POSTS : results;
  const isFetchMore = isFetchingMore(networkStatus);

  const [isPageFailed, watchPage] = useFailedPage(JSON.stringify(variables), results?.length ?? 0);

  const fetchPage = async (offset: number) => {
    const page = await query.fetchMore({
      // If the ads fail, the posts are used nevertheless.
      errorPolicy: 'all',
      variables: {
        ...getNonReactiveVariables(),
        offset,
        fromBackground: false,
        ...(data?.ads === null && WITHOUT_ADS.variables),
      },
    });
    if (!page.data?.feed) throw new Error('The next page of posts could not be loaded.');
    return page.data.feed;
  };

  const fetchMore = async () => {
    if (!feed?.hasMore || isFetchMore) return;
    // The API counts neither ads nor posts that were reported as seen, so the offset doesn't
    // either.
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
      // The ads may be the reason for the failure, so they are left out, also on the next pages.
      ...(isFailed && WITHOUT_ADS.variables),
    });
    // Removes the posts of the old list from the cache.
    if (!fromBackground) queryClient.getCache().gc();
    // Updates the notifications' badge above the feed as well, without waiting for it.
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
    /** Whether the first page couldn't be loaded. */
    isFailed,
    /** Whether the next page couldn't be loaded. */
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
 * The languages and the sign-in state for which the posts are loaded. After a change, the selected
 * tab loads at once, and another one when it is selected. The ads' variables are read only then;
 * otherwise each new ad would load the feed again.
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
