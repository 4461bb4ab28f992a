import { NotificationType } from './notification-type';
import type { NotificationData } from './record';

/** A larger number of follow requests is shown as one notification. */
export const PENDING_FOLLOWERS_LIMIT = 2;

export const canBeGrouped = (count: number) => count > PENDING_FOLLOWERS_LIMIT;

/** Notifications of these types have only one sender, so their items are counted. */
const COUNTED_BY_ITEMS = new Set<unknown>([
  NotificationType.AUTOMATIC_TRANSACTION_CREATED,
  NotificationType.ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED,
]);

interface Countable {
  notification_type?: string;
  data?: NotificationData | null;
  count_senders?: number | null;
}

/** Whether a notification combines several events. */
export const isGrouped = ({ notification_type, data, count_senders }: Countable) =>
  ((COUNTED_BY_ITEMS.has(notification_type) ? data?.items?.length : count_senders) ?? 0) > 1;
