import {
  PENDING_FOLLOWERS_LIMIT,
  useNotifications,
  usePendingFollowers,
} from '@korvane/notifications';
import { SearchFailed } from '../../components/search/NoSearchResults';
import { useActivityIndicator } from '../../components/use-activity-indicator';
import { useRefresh } from '../../hooks/use-refresh';
import { useRetryWhenOnline } from '../../hooks/use-retry-when-online';
import { makeScreen } from '../../navigation/make-screen';
import { TEST_IDS } from '../../test-ids';
import { Page } from '../../ui-kit/Page';
import { ActivatedWarning } from './ActivatedWarning';
import { Notifications } from './Notifications';
import { getPendingNotifications } from './pending-notifications';

/** Who asks to follow the member, and what has happened since. */
export const NotificationsScreen = makeScreen(
  function NotificationsList() {
    const pending = usePendingFollowers();
    const notices = useNotifications();
    const refetch = async () => {
      await Promise.all([pending.refetch(), notices.refetch()]);
      return {};
    };
    const [refreshing, refresh] = useRefresh(refetch);
    useRetryWhenOnline(refetch, notices.hasFailed);
    const [footer] = useActivityIndicator({
      loading: pending.loading || notices.loading,
      props: { size: 'large' },
      withDestroy: notices.data.length >= notices.count,
    });
    const requests = getPendingNotifications(pending.data, pending.count, PENDING_FOLLOWERS_LIMIT);

    return (
      <Page hasNavigation testID={TEST_IDS.NOTIFICATION_SCREEN.SCREEN}>
        <ActivatedWarning />
        {notices.hasFailed ? (
          <SearchFailed onRetry={refetch} />
        ) : (
          <Notifications
            ListFooterComponent={footer ?? undefined}
            data={[...requests, ...notices.data]}
            isLoading={pending.initialLoading || notices.initialLoading}
            keyboardDismissMode="on-drag"
            keyboardShouldPersistTaps="handled"
            onEndReached={notices.fetchMore}
            onRefresh={refresh}
            refreshing={refreshing}
            showsVerticalScrollIndicator={false}
          />
        )}
      </Page>
    );
  },
  { safeAreaProps: { skip: true } },
);
