import { NotificationType, type PendingFollower } from '@korvane/notifications';

/** Those who ask to follow, as lines of the list. */
export const mapPendingNotifications = (requests: readonly PendingFollower[] = []) =>
  requests.map((request) => ({
    ...request,
    // Requests and notices have numbers of their own, and stand in one list.
    key: `request-${request.id}`,
    type: NotificationType.PENDING_REQUEST,
    user: request.follower,
  }));

/** One line for each, or one for all where there are more than the limit. */
export const getPendingNotifications = (
  requests: readonly PendingFollower[] | undefined,
  total: number,
  limit = 10,
) => {
  const lines = mapPendingNotifications(requests);
  const [first, second] = lines;
  if (!first || !second || total <= limit || lines.length < limit) return lines;
  const senders = [first.user, second.user];
  return [{ ...first, senders, count_senders: total, count: total, grouped: true }];
};
