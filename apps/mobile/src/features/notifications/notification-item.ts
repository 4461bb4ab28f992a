import {
  type NotificationActivity,
  type NotificationContext,
  type NotificationData,
  NotificationType,
  type useTransactionForNotification,
} from '@korvane/notifications';
import type { BaseProfileFragment } from '@korvane/profile';

/** The data of one row: a notification, a follow request or one event of a notification. */
export interface NotificationItem {
  type: NotificationType;
  id?: number;
  /** Identifies the row where the IDs of a list aren't unique. */
  key?: number | string;
  created?: string;
  read?: boolean | null;
  /** Whether the notification combines several events. */
  grouped?: boolean | null;
  context?: NotificationContext | null;
  data?: NotificationData | null;
  /** The members who caused the notification, the latest first. */
  senders?: readonly BaseProfileFragment[] | null;
  count_senders?: number | null;
  /** The number of senders or, for created transactions, of transactions. */
  count?: number | null;
  /** The member named in the text. */
  user?: BaseProfileFragment | null;
  reactionType?: string | null;
  /** For posts about the member's instruments: their number, the first one, and its instrument. */
  itemsCount?: number | null;
  singleActivity?: NotificationActivity;
  singleSymbol?: string;
  /** The post of a single event, and the ticker of its instrument. */
  activity?: NotificationActivity;
  ticker?: string;
  /** The transaction once it is loaded, and whether it was deleted. */
  transaction?: ReturnType<typeof useTransactionForNotification>[0];
  isDeleted?: boolean;
}

export type ItemProps = { item: NotificationItem; isDetailed?: boolean };

/** The number of characters for the text of a row. */
export const MAX_NOTIFICATION_LENGTH = 75;

const { ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED, AUTOMATIC_TRANSACTION_CREATED } =
  NotificationType;

/** Adds the fields that the rows of its kind need. */
export const getNotificationProps = (record: NotificationItem): NotificationItem => {
  const { context, count_senders, data, senders, type } = record;
  if (type === NotificationType.PENDING_REQUEST) return record;
  if (type === AUTOMATIC_TRANSACTION_CREATED) return { ...record, count: data?.items?.length ?? 0 };
  const [reaction] = context?.reactions?.results ?? [];
  const item = {
    reactionType: reaction?.reaction_type,
    ...record,
    count: count_senders,
    user: senders?.[0],
  };
  if (type !== ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED) return item;
  return {
    ...item,
    itemsCount: context?.activities?.count,
    singleActivity: context?.activities?.results?.[0],
    singleSymbol: data?.items?.[0]?.symbol,
  };
};
