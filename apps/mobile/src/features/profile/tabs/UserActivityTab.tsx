import { type ActivityFragment, useProfileActivitiesQuery } from '@korvane/activities';
import { useUserFeedLanguagesSelector } from '@korvane/settings';
import type { ComponentProps } from 'react';
import { PostContainer } from '../../../components/post-card/PostContainer';
import { Activities } from '../../../components/post-list/Activities';
import type { getDefaultVariables } from '../../../components/post-list/default-variables';
import { CollapsibleFlatList } from '../../../ui-kit/TabView/CollapsibleFlatList';

type Props = Pick<
  ComponentProps<typeof Activities>,
  'index' | 'ListEmptyComponent' | 'ListHeaderComponent'
> & {
  defaultVariables: ReturnType<typeof getDefaultVariables>;
  isRefreshing: boolean;
};

/** The posts that somebody has written, or marked. */
export const UserActivityTab = ({
  defaultVariables,
  isRefreshing,
  ListEmptyComponent,
  ...list
}: Props) => {
  const languages = useUserFeedLanguagesSelector();
  const { count, data, error, fetchMore, isFetchMore, isPageFailed, loading, refetch } =
    useProfileActivitiesQuery({ defaultVariables: { ...defaultVariables, languages } });
  return (
    <Activities
      {...list}
      data={data}
      FlatListComponent={CollapsibleFlatList}
      isFetchMore={isFetchMore}
      // The only post may be the one that stands above the list.
      ListEmptyComponent={count > 0 ? undefined : ListEmptyComponent}
      loading={loading}
      onEndReached={() => void fetchMore()}
      onRetry={error && !loading && data.length === 0 ? () => void refetch() : undefined}
      onRetryPage={isPageFailed ? () => void fetchMore() : undefined}
      renderItem={({ item }: { item: ActivityFragment }) => (
        <PostContainer hideBookmark isReCollapseNeed={isRefreshing} item={item} />
      )}
    />
  );
};
