/*
 * Joins two queries into one list, with the follow requests above the notifications. Reaching the
 * end of the list fetches more notifications, while refreshing loads both queries again. The list
 * waits for both only until it was first shown.
 */
import {
  PENDING_FOLLOWERS_LIMIT,
  useNotifications,
  usePendingFollowers,
} from '@korvane/notifications';
import { useState } from 'react';
import { useActivityIndicator } from '../../components/use-activity-indicator';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { useRefresh } from '../../hooks/use-refresh';
import { ScreenFailed } from '../../navigation/ScreenFailed';
import { Notifications } from './Notifications';
import { getPendingNotifications } from './pending-notifications';

/** Follow requests and notifications, page by page. */
export const OwnNotifications = () => {
  const pending = usePendingFollowers();
  const notices = useNotifications();
  // Resolves when both queries have; if one rejects, so does this.
  const refetch = async () => {
    await Promise.all([pending.refetch(), notices.refetch()]);
    return {};
  };
  const [refreshing, refresh] = useRefresh(refetch);
  useRefetchFromBackground(() => {
    pending.renew();
    notices.renew();
  });
  const [footer] = useActivityIndicator({
    loading: pending.loading || notices.loading,
    props: { size: 'large' },
    withDestroy: notices.data.length >= notices.count,
  });

  // Once the list was shown, it stays while requests that have failed are loaded again.
  const [isShown, setShown] = useState(false);
  // Later, `isShown` keeps loading requests from bringing back the skeleton, which would replace
  // the rows and lose the scroll position.
  const isLoading = notices.initialLoading || (pending.initialLoading && !isShown);
  // React renders again at once after a state change during rendering. The check of `isShown` ends
  // this after one pass; without it, the rendering would loop.
  if (!isLoading && !isShown) setShown(true);

  // After a failure, the list must not say that there are no notifications.
  if (notices.hasFailed) return <ScreenFailed onRetry={refresh} />;
  const requests = getPendingNotifications(pending.data, pending.count, PENDING_FOLLOWERS_LIMIT);
  return (
    <Notifications
      ListFooterComponent={footer ?? undefined}
      data={[...requests, ...notices.data]}
      isLoading={isLoading}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      onEndReached={notices.fetchMore}
      onRefresh={refresh}
      onRetryPage={notices.retryPage}
      refreshing={refreshing}
      showsVerticalScrollIndicator={false}
    />
  );
};
