import {
  type ActivityFilterType,
  SECURITY_DETAILS_EXCLUDE_ACTIVITY_TYPES,
  useActivities,
} from '@korvane/activities';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { useDynamicEffect } from '@korvane/utils';
import { PostContainer } from '../../../components/post-card/PostContainer';
import { Activities } from '../../../components/post-list/Activities';
import { CollapsibleFlatList } from '../../../controls/TabView/CollapsibleFlatList';
import { useTabScroll } from '../../../controls/TabView/TabScroll';
import { CHANGES, useRefetchAfterChanges } from '../../../hooks/use-refetch-after-changes';

type Props = {
  symbol: string;
  index: number;
  filter: ActivityFilterType | undefined;
  /** How often the user has chosen an order. */
  choices: number;
};

/** The posts about an instrument, without those that only say that a user has traded it. */
export const DiscussionTab = ({ symbol, index, filter, choices }: Props) => {
  const { activities, error, fetchingMore, loading, ...list } = useActivities({
    variables: {
      activity_filter: filter,
      exclude_activity_types: SECURITY_DETAILS_EXCLUDE_ACTIVITY_TYPES,
      limit: 5,
      symbol,
    },
  });
  useRefetchAfterChanges(CHANGES.POSTS, list.renew);
  const isMissing = error && !loading && activities.length === 0;
  const { scroll, tabKey } = useTabScroll();
  // Scrolls to the first post after each choice, even if the order is the same. A hidden header
  // stays hidden.
  useDynamicEffect(() => {
    const offset = Math.min(scroll.offset, scroll.headerHeight);
    scroll.scrollTo(tabKey, { offset, animated: false });
  }, [choices]);

  return (
    <Activities
      data={activities}
      FlatListComponent={CollapsibleFlatList}
      index={index}
      isFetchMore={fetchingMore}
      ListEmptyComponent={NoDataContent}
      loading={loading}
      onEndReached={() => void list.fetchMore()}
      onRetryPage={list.isPageFailed ? () => void list.fetchMore() : undefined}
      onRetry={isMissing ? () => void list.refetch() : undefined}
      renderItem={({ item }) => <PostContainer item={item} />}
    />
  );
};

const NoDataContent = () => {
  const { t } = useTranslation();
  return (
    <Typography.Headline align="center" size="medium" style={styles.nothing}>
      {t('activities:empty_list')}
    </Typography.Headline>
  );
};

const styles = RStyleSheet.create({ nothing: { marginTop: 20, marginHorizontal: 16 } });
