import { NotificationType } from './notification-type';
import type { PendingFollower, PendingNotification } from './record';

/** A request to follow in the form of a notice. */
export const toNotification = ({ id, follower }: PendingFollower): PendingNotification => ({
  // The API has no such notice.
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

/** Whoever asks to follow somebody, of an answer that may not be there yet. */
export const getFollowers = (pending: { results: readonly PendingFollower[] } | null | undefined) =>
  pending?.results.map(({ follower }) => follower);
