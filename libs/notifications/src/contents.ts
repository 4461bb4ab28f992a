import type { NotificationType } from './notification-type';
import type {
  NotificationActivity,
  NotificationContext,
  NotificationData,
  NotificationDataItem,
} from './record';

/** The text that says what a moderator has done. */
export const getNotificationContent = ({ field, content_type, action }: NotificationData) =>
  ['moderator', content_type, field, action].filter(Boolean).join('_');

/** By the code of the post. */
export const createActivityItemDictFromDataItems = (items: readonly NotificationDataItem[]) =>
  Object.fromEntries(items.map((item) => [item.activity, item]));

interface InstrumentResults {
  activities: readonly NotificationActivity[];
  context: NotificationContext | null;
  type: NotificationType;
  /** Each says which instrument its post is about. */
  groupedItems: readonly NotificationDataItem[];
}

/** One entry for each post about what the member holds. */
export const mapInstrumentsFromResults = ({
  activities,
  context,
  type,
  groupedItems,
}: InstrumentResults) => {
  const items = createActivityItemDictFromDataItems(groupedItems);
  return activities.map((activity) => {
    const symbol = items[activity.code]?.symbol;
    const security = activity.securities?.find(({ isin }) => isin === symbol);
    return {
      activity,
      context,
      ticker: security?.instrument?.ticker ?? undefined,
      senders: activity.profile ? [activity.profile] : [],
      type,
    };
  });
};
