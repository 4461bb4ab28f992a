import { useNotificationSenders } from '@korvane/notifications';
import { DetailedList } from './DetailedList';
import type { DetailsParams } from './details-params';

/** All members who caused a combined notification. */
export const NotificationSenders = (notice: DetailsParams) => {
  const pages = useNotificationSenders({ id: notice.id ?? 0 });
  const rows = pages.data.map((sender) => ({ ...notice, key: sender.id, senders: [sender] }));
  return <DetailedList data={rows} pages={pages} />;
};
