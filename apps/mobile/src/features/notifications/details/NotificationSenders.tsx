/*
 * Lists one row for each sender. A row copies the notification but has a single sender, whose ID
 * is the key because the copies share the notification's ID.
 */
import { useCurrentItems, useNotificationSenders } from '@korvane/notifications';
import { DetailedList } from './DetailedList';
import type { DetailsParams } from './details-params';

/** All members who caused a combined notification. */
export const NotificationSenders = (notice: DetailsParams) => {
  const pages = useNotificationSenders({ id: notice.id ?? 0 });
  const { events, items } = useCurrentItems({
    notification: notice,
    events: pages.data,
    // Items name their author by username, not by ID.
    isAbout: ({ author }, { username }) => author === username,
  });
  const rows = events.map((sender) => ({
    ...notice,
    key: sender.id,
    data: { items },
    senders: [sender],
  }));
  return <DetailedList data={rows} pages={pages} />;
};
