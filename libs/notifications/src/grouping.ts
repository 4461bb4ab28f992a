import { NotificationType } from './notification-type';
import type { NotificationData } from './record';

/** More requests to follow than these stand in one line. */
export const PENDING_FOLLOWERS_LIMIT = 2;

export const canBeGrouped = (count: number) => count > PENDING_FOLLOWERS_LIMIT;

/** These come from one sender, however much they tell of. */
const COUNTED_BY_ITEMS = new Set<unknown>([
  NotificationType.AUTOMATIC_TRANSACTION_CREATED,
  NotificationType.ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED,
]);

interface Countable {
  notification_type?: string;
  data?: NotificationData | null;
  count_senders?: number | null;
}

/** Whether a notice stands for several events. */
export const isGrouped = ({ notification_type, data, count_senders }: Countable) =>
  ((COUNTED_BY_ITEMS.has(notification_type) ? data?.items?.length : count_senders) ?? 0) > 1;
