import {
  type NotificationActivity,
  type NotificationContext,
  type NotificationData,
  NotificationType,
  type useTransactionForNotification,
} from '@korvane/notifications';
import type { BaseProfileFragment } from '@korvane/profile';

/** What a row is drawn from: a notice, somebody who asks to follow, or one event of a notice. */
export interface NotificationItem {
  type: NotificationType;
  id?: number;
  /** Tells it from others in a list where ids don't. */
  key?: number | string;
  created?: string;
  read?: boolean | null;
  /** The notice stands for several events. */
  grouped?: boolean | null;
  context?: NotificationContext | null;
  data?: NotificationData | null;
  /** The latest first; at least two, if there are several. */
  senders?: readonly BaseProfileFragment[] | null;
  count_senders?: number | null;
  /** How many it tells of. */
  count?: number | null;
  /** Whom it speaks of. */
  user?: BaseProfileFragment | null;
  reactionType?: string | null;
  /** Posts about what the member holds: how many, the first, and what that one is about. */
  itemsCount?: number | null;
  singleActivity?: NotificationActivity;
  singleSymbol?: string;
  /** What one notice among several is about. */
  activity?: NotificationActivity;
  ticker?: string;
  /** What was booked, once it is known, and whether it is gone by now. */
  transaction?: ReturnType<typeof useTransactionForNotification>[0];
  isDeleted?: boolean;
}

export type ItemProps = { item: NotificationItem; isDetailed?: boolean };

/** How many characters a row has for what it tells. */
export const MAX_NOTIFICATION_LENGTH = 75;

const { ACTIVITY_WITH_SUBSCRIBED_INSTRUMENT_CREATED, AUTOMATIC_TRANSACTION_CREATED } =
  NotificationType;

/** Adds what the rows of its kind show. */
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
