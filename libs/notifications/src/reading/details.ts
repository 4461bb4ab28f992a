/*
 * Loads the details behind a single notification: its senders, reactions or posts page by page, or
 * its transaction. The list hooks give `usePages` a query, the variables of the first page and a
 * `select` function that finds the list in the answer.
 */
import { getGraphQlNativeErrorStatusCode, useQuery } from '@korvane/query';
import { GET_TRANSACTION_FOR_NOTIFICATION } from '../documents/catalogue';
import {
  GET_INSTRUMENT_ACTIVITIES_FROM_NOTIFICATIONS,
  GET_NOTIFICATION_SENDERS,
  GET_REACTIONS_FROM_NOTIFICATIONS,
} from '../documents/notifications';
import type { NotificationContext } from '../record';
import { usePages } from './use-pages';

export const SENDERS_LIMIT = 10;
const PAGE = { limit: 10, offset: 0 };

type Answer = { notification: { context: object | null } | null } | undefined;

/**
 * The shape of the context depends on the type of the notification, and the cast isn't checked. If
 * the notification or its context is missing, the hooks below select `undefined`.
 */
const readContext = (data: Answer) => data?.notification?.context as NotificationContext | null;

/** The senders of a grouped notification. */
export const useNotificationSenders = ({ id, limit = SENDERS_LIMIT }: SendersOptions) =>
  usePages(GET_NOTIFICATION_SENDERS, {
    variables: { id, limit, offset: 0 },
    select: (data) => data?.senders,
  });

type SendersOptions = { id: number; limit?: number };

export const useReactionsFromNotification = ({ notificationId }: { notificationId: number }) =>
  usePages(GET_REACTIONS_FROM_NOTIFICATIONS, {
    variables: { ...PAGE, id: notificationId },
    select: (data) => readContext(data)?.reactions,
  });

/** The posts about instruments that the member holds. */
export const useInstrumentActivitiesFromNotification = (of: { notificationId: number }) =>
  usePages(GET_INSTRUMENT_ACTIVITIES_FROM_NOTIFICATIONS, {
    variables: { ...PAGE, id: of.notificationId },
    errorPolicy: 'all',
    select: (data) => readContext(data)?.activities,
  });

/** A transaction that was created automatically for the member, and whether it was deleted. */
export const useTransactionForNotification = (id: number) => {
  const { data, error, loading } = useQuery(GET_TRANSACTION_FOR_NOTIFICATION, {
    variables: { id },
    fetchPolicy: 'cache-first',
    errorPolicy: 'all',
  });
  const transaction = data?.transaction ?? null;
  // After any other error, the transaction may still exist.
  const isAnswered = !loading && (!error || getGraphQlNativeErrorStatusCode(error) === 404);
  // While loading or after a lost connection, `deleted` is false even though the transaction is
  // null. It becomes true after a 404, or after an answer without an error that contains no
  // transaction.
  return [transaction, { deleted: isAnswered && !transaction }] as const;
};
