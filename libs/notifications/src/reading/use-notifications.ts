import { isPartOfEntry } from '@korvane/query';
import { useRef } from 'react';
import { useViewAllNotifications } from '../actions/use-view-all-notifications';
import { GET_NOTIFICATIONS } from '../documents/notifications';
import type { GetNotificationsQuery } from '../generated';
import type { NotificationRecord } from '../record';
import { usePages } from './use-pages';

const PAGE = { limit: 10, offset: 0 };

interface Filter {
  /** Loads only read or only unread notifications. */
  read?: boolean;
}

/** The signed-in member's notifications, the newest first. Loading them marks all as viewed. */
export const useNotifications = ({ read }: Filter = {}) => {
  const viewAll = useViewAllNotifications();
  const hasViewedAll = useRef(false);

  return usePages(GET_NOTIFICATIONS, {
    variables: { ...PAGE, read },
    context: { isOptional: isPartOfEntry },
    notifyOnNetworkStatusChange: true,
    select: selectNotifications,
    // The API no longer counts notifications that were read since.
    getOffset: (loaded) =>
      read === false ? loaded.filter((notification) => !notification.read).length : loaded.length,
    onCompleted() {
      if (hasViewedAll.current) return;
      hasViewedAll.current = true;
      // On failure, the badge stays, and the next visit tries again.
      viewAll().catch(() => {});
    },
  });
};

/** The API has no types for the data and the kinds of notifications. */
const selectNotifications = (data: GetNotificationsQuery | undefined) =>
  data?.notifications as { count: number; results: NotificationRecord[] } | null | undefined;
