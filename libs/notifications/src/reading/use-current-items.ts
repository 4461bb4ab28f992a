import { useEffect, useEffectEvent, useState } from 'react';
import { GET_NOTIFICATIONS } from '../documents/notifications';
import type { NotificationData, NotificationDataItem } from '../record';
import { NOTIFICATIONS } from './use-notifications';
import { usePages } from './use-pages';

interface Options<Event> {
  /** The notification as it was opened. */
  notification: { id?: number; data?: NotificationData | null };
  /** The events of the notification: its senders or posts, as they were loaded now. */
  events: readonly Event[];
  isAbout: (item: NotificationDataItem, event: Event) => boolean;
}

/**
 * The items of an opened notification, and its events. An event that is newer than the
 * notification appears once the notification was loaded again, because only that has its data.
 */
export const useCurrentItems = <Event extends { id: number }>({
  notification: { id, data },
  events,
  isAbout,
}: Options<Event>) => {
  const { data: notifications, renew } = usePages(GET_NOTIFICATIONS, {
    ...NOTIFICATIONS,
    fetchPolicy: 'cache-only',
  });
  const current = notifications.find((notification) => notification.id === id);
  const items = (current?.data ?? data)?.items ?? [];

  /** Events that have no data even in the current notification. */
  const [incomplete, setIncomplete] = useState<readonly number[]>([]);
  const isAwaited = (event: Event) =>
    !incomplete.includes(event.id) && !items.some((item) => isAbout(item, event));
  // Some kinds have no items.
  const awaited = items.length > 0 ? events.filter(isAwaited).map((event) => event.id) : [];
  const load = useEffectEvent(async () => {
    await renew();
    setIncomplete((known) => [...known, ...awaited]);
  });
  const key = awaited.join();
  useEffect(() => {
    if (key) load();
  }, [key]);

  return { items, events: events.filter((event) => !awaited.includes(event.id)) };
};
