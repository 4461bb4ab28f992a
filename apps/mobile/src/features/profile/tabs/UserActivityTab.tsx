/*
 * Connects the query for a member's posts or bookmarks to the Activities list and decides when it
 * is loaded again. The default variables determine which of the two it shows, and the feed
 * languages are added to them. Three hooks share renew as their way to update: after the viewer's
 * own changes, when the tab is reopened, and on return from the background.
 */
import { type ActivityFragment, useProfileActivitiesQuery } from '@korvane/activities';
import { useIsMe } from '@korvane/profile';
import { useUserFeedLanguagesSelector } from '@korvane/settings';
import { useIsFocused } from '@react-navigation/native';
import { type ComponentProps, useEffect } from 'react';
import { Activities } from '../../../components/post-list/Activities';
import type { getDefaultVariables } from '../../../components/post-list/default-variables';
import { CollapsibleFlatList } from '../../../controls/TabView/CollapsibleFlatList';
import { CHANGES, useRefetchAfterChanges } from '../../../hooks/use-refetch-after-changes';
import { useRefetchFromBackground } from '../../../hooks/use-refetch-from-background';
import { useRefetchWhenReopened } from '../../../hooks/use-refetch-when-reopened';
import { LaterPost } from './LaterPost';

type Props = Pick<
  ComponentProps<typeof Activities>,
  'index' | 'ListEmptyComponent' | 'ListHeaderComponent'
> & {
  /**
   * Names the member in profile for written posts, or in bookmark_profile for bookmarks.
   */
  defaultVariables: ReturnType<typeof getDefaultVariables>;
  /** Whether this tab is the selected one. */
  isOpen: boolean;
  /**
   * Handed to each post as isReCollapseNeed.
   */
  isRefreshing: boolean;
};

/** The posts that a member has written or bookmarked. */
export const UserActivityTab = ({
  defaultVariables,
  isOpen,
  isRefreshing,
  ListEmptyComponent,
  ...list
}: Props) => {
  const languages = useUserFeedLanguagesSelector();
  // Runs once after mounting, so that the code of LaterPost is requested early. The void makes the
  // effect return undefined, since React would take another return value for a cleanup function.
  useEffect(() => void LaterPost.prefetch(), []);
  const { data, error, fetchMore, isFetchMore, isPageFailed, length, loading, refetch, renew } =
    useProfileActivitiesQuery({ defaultVariables: { ...defaultVariables, languages } });
  // The empty strings fill in whichever key the variables lack, so both names can be read
  // regardless of the kind of list.
  const { bookmark_profile, profile } = { profile: '', bookmark_profile: '', ...defaultVariables };
  const isMine = useIsMe(profile || bookmark_profile);
  // On the viewer's own bookmarks tab this is CHANGES.BOOKMARKS, on their posts tab CHANGES.POSTS.
  // For another member the hook gets an empty array instead, as the viewer's changes don't affect
  // that list.
  const changes = bookmark_profile ? CHANGES.BOOKMARKS : CHANGES.POSTS;
  useRefetchAfterChanges(isMine ? changes : [], renew);
  // Both conditions are needed: a tab can be selected while another screen covers the profile.
  useRefetchWhenReopened(useIsFocused() && isOpen, renew);
  useRefetchFromBackground(renew);
  // The retry for the whole list is offered only when nothing could be shown and no request is
  // running. A failed further page has its own retry, which calls fetchMore again and keeps the
  // posts already loaded.
  return (
    <Activities
      {...list}
      data={data}
      FlatListComponent={CollapsibleFlatList}
      isFetchMore={isFetchMore}
      // A pinned post stands above the list.
      ListEmptyComponent={length > 0 ? undefined : ListEmptyComponent}
      loading={loading}
      onEndReached={() => void fetchMore()}
      onRetry={error && !loading && data.length === 0 ? () => void refetch() : undefined}
      onRetryPage={isPageFailed ? () => void fetchMore() : undefined}
      renderItem={({ item }: { item: ActivityFragment }) => (
        <LaterPost hideBookmark isReCollapseNeed={isRefreshing} item={item} />
      )}
    />
  );
};
