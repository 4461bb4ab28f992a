import type { ActivityFragment } from '@korvane/activities';
import { IS_WEB } from '@korvane/platform';
import { Toast, withBusy } from '@korvane/utils';
import { type ComponentProps, type RefObject, useState } from 'react';
import { type FlatList, View } from 'react-native';
import { ActivityTab } from '../../components/post-list/activity-tab';
import { useIsDrawing } from '../../hooks/use-is-drawing';
import { CHANGES, useRefetchAfterChanges } from '../../hooks/use-refetch-after-changes';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { useRefresh } from '../../hooks/use-refresh';
import { Feed } from './Feed';
import { PostCreationInProgress } from './PostCreationInProgress';
import { ShowRecentPosts } from './ShowRecentPosts';
import { type FeedQuery, useFeedPostQuery } from './use-feed-post-query';

export type ActivityList = FlatList<ActivityFragment>;

type Props = Pick<ComponentProps<typeof Feed>, 'hashtag' | 'ListEmptyComponent'> & {
  type: ActivityTab;
  /** Whether this tab is the selected one. */
  active: boolean;
  /** Replaces the query of the feed. */
  query?: FeedQuery;
  listRef: RefObject<ActivityList | null>;
};

/**
 * The posts of one tab. New posts are loaded when the user presses the button that announces them.
 */
export const ActivityFeedTab = ({ type, active, query, listRef, ...props }: Props) => {
  const feed = useFeedPostQuery({ type, query, active });
  const { collapsed, fetchMore, refetch } = feed;
  const isDrawing = useIsDrawing(feed.loading);
  const renew = async () => {
    const isRenewed = await refetch().then(
      ({ data }) => Boolean(data?.feed),
      () => false,
    );
    // An empty list shows its own error.
    if (!isRenewed && feed.data) Toast.error();
    return { data: isRenewed };
  };
  const [refreshing, onRefresh] = useRefresh(renew);
  const [isExpanding, setExpanding] = useState(false);
  const scrollToTop = () => listRef.current?.scrollToOffset({ offset: 0, animated: true });

  // The order of trending posts changes all the time. They aren't refreshed automatically, so that
  // the user can continue reading at the same place.
  const isLive = type !== ActivityTab.TRENDING;
  const refetchQuietly = () => void refetch({ fromBackground: true }).catch(() => {});
  useRefetchFromBackground(() => {
    // A list that has failed tries again by itself.
    if (isLive && !feed.isFailed) refetchQuietly();
  });
  useRefetchAfterChanges(getChanges(type, props.hashtag), refetchQuietly, { isOpen: active });

  const expand = async () => {
    const { data: isRenewed } = await withBusy(setExpanding, renew);
    if (isRenewed) scrollToTop();
  };

  return (
    <View style={{ flex: 1 }}>
      {/* The button returns if the posts couldn't be loaded. */}
      {isLive && <ShowRecentPosts count={isExpanding ? 0 : collapsed} onExpand={expand} />}
      <Feed
        {...props}
        data={isDrawing ? undefined : feed.data}
        isFetchMore={feed.isFetchMore}
        ListHeaderComponent={
          type === ActivityTab.RECENT ? (
            <PostCreationInProgress scrollToTop={scrollToTop} />
          ) : undefined
        }
        loading={isDrawing || isExpanding}
        maintainVisibleContentPosition={query && KEEP_POSITION}
        onEndReached={fetchMore}
        onRefresh={onRefresh}
        onRetry={feed.isFailed ? onRefresh : undefined}
        onRetryPage={feed.isPageFailed ? fetchMore : undefined}
        onViewableItemsChanged={feed.onViewableItemsChanged}
        pageRef={listRef}
        refreshing={refreshing}
      />
    </View>
  );
};

/**
 * Keeps the visible posts in place when new ones are added above them. Browsers do this themselves.
 */
const KEEP_POSITION = IS_WEB ? undefined : { minIndexForVisible: 0, autoscrollToTopThreshold: 100 };

/**
 * The changes after which a tab loads again. The recent feed adds the member's new posts by itself.
 */
const getChanges = (type: ActivityTab, hashtag: string | undefined): readonly string[] => {
  if (hashtag !== undefined) return CHANGES.POSTS;
  if (type === ActivityTab.FOLLOWERS) return CHANGES.FOLLOWS;
  return type === ActivityTab.BOOKMARK ? CHANGES.BOOKMARKS : [];
};
