import { useRef } from 'react';
import { useViewAllNotifications } from '../actions/use-view-all-notifications';
import { GET_NOTIFICATIONS } from '../documents/notifications';
import type { GetNotificationsQuery } from '../generated';
import type { NotificationRecord } from '../record';
import { usePages } from './use-pages';

const PAGE = { limit: 10, offset: 0 };

interface Filter {
  /** Only those that have been opened, or that haven't. */
  read?: boolean;
}

/** What has happened to the signed-in member, the newest first; whoever loads it has seen it. */
export const useNotifications = ({ read }: Filter = {}) => {
  const viewAll = useViewAllNotifications();
  const hasViewedAll = useRef(false);

  return usePages(GET_NOTIFICATIONS, {
    variables: { ...PAGE, read },
    notifyOnNetworkStatusChange: true,
    select: selectNotifications,
    // What has been opened since isn't among the unopened any longer.
    getOffset: (loaded) =>
      read === false ? loaded.filter((notification) => !notification.read).length : loaded.length,
    onCompleted() {
      if (hasViewedAll.current) return;
      hasViewedAll.current = true;
      // The dot stays then, and the next visit tries again.
      viewAll().catch(() => {});
    },
  });
};

/** The API leaves the payload and the kinds untyped. */
const selectNotifications = (data: GetNotificationsQuery | undefined) =>
  data?.notifications as { count: number; results: NotificationRecord[] } | null | undefined;
