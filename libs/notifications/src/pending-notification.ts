import { NotificationType } from './notification-type';
import type { PendingFollower, PendingNotification } from './record';

/** Converts a follow request to a notification. */
export const toNotification = ({ id, follower }: PendingFollower): PendingNotification => ({
  // The API doesn't know this notification.
  id: -1,
  requestId: id,
  read: false,
  notification_type: NotificationType.PENDING_REQUEST,
  grouped: false,
  follower,
  created: new Date().toISOString(),
  senders: [follower],
  count_senders: 1,
});

/** The profiles of the open follow requests, if they are loaded. */
export const getFollowers = (pending: { results: readonly PendingFollower[] } | null | undefined) =>
  pending?.results.map(({ follower }) => follower);
