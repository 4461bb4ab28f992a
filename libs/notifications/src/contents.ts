import type { NotificationType } from './notification-type';
import type {
  NotificationActivity,
  NotificationContext,
  NotificationData,
  NotificationDataItem,
} from './record';

/** The translation key for the action of a moderator. */
export const getNotificationContent = ({ field, content_type, action }: NotificationData) =>
  ['moderator', content_type, field, action].filter(Boolean).join('_');

/** Returns the items by the codes of their posts. */
export const createActivityItemDictFromDataItems = (items: readonly NotificationDataItem[]) =>
  Object.fromEntries(items.map((item) => [item.activity, item]));

interface InstrumentResults {
  activities: readonly NotificationActivity[];
  context: NotificationContext | null;
  type: NotificationType;
  /** Items with the code of a post and the symbol of its instrument. */
  groupedItems: readonly NotificationDataItem[];
}

/** Returns one entry for each post about an instrument that the member holds. */
export const mapInstrumentsFromResults = ({
  activities,
  context,
  type,
  groupedItems,
}: InstrumentResults) => {
  const items = createActivityItemDictFromDataItems(groupedItems);
  return activities.map((activity) => {
    const symbol = items[activity.code]?.symbol;
    const instrument = activity.securities?.find(({ isin }) => isin === symbol)?.instrument;
    return {
      activity,
      context,
      // Most bonds and many funds have no ticker.
      ticker: instrument?.ticker || instrument?.short_name || undefined,
      senders: activity.profile ? [activity.profile] : [],
      type,
    };
  });
};
