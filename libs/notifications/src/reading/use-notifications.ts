import { isPartOfEntry } from '@korvane/query';
import { useRef } from 'react';
import { useViewAllNotifications } from '../actions/use-view-all-notifications';
import { GET_NOTIFICATIONS } from '../documents/notifications';
import type { GetNotificationsQuery } from '../generated';
import type { NotificationRecord } from '../record';
import { usePages } from './use-pages';

/** The list of notifications, whose pages `usePages` loads. */
export const NOTIFICATIONS = {
  variables: { limit: 10, offset: 0 },
  context: { isOptional: isPartOfEntry },
  /** The API has no types for the data and the kinds of notifications. */
  select: (data: GetNotificationsQuery | undefined) =>
    data?.notifications as { count: number; results: NotificationRecord[] } | null | undefined,
};

interface Filter {
  /** Loads only read or only unread notifications. */
  read?: boolean;
}

/** The signed-in member's notifications, the newest first. Loading them marks all as viewed. */
export const useNotifications = ({ read }: Filter = {}) => {
  const viewAll = useViewAllNotifications();
  const hasViewedAll = useRef(false);
  // On failure, the badge stays, and the next visit tries again.
  const markViewed = () => void viewAll().catch(() => {});

  const pages = usePages(GET_NOTIFICATIONS, {
    ...NOTIFICATIONS,
    variables: { ...NOTIFICATIONS.variables, read },
    notifyOnNetworkStatusChange: true,
    // The API no longer counts notifications that were read since.
    getOffset: (loaded) =>
      read === false ? loaded.filter((notification) => !notification.read).length : loaded.length,
    onCompleted() {
      if (hasViewedAll.current) return;
      hasViewedAll.current = true;
      markViewed();
    },
  });
  return {
    ...pages,
    /** For a list that is opened again. */
    async renew() {
      if (await pages.renew()) markViewed();
    },
  };
};
