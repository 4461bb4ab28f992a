import { NotificationType, type PendingFollower } from '@korvane/notifications';

/** Follow requests as rows of the notifications. */
export const mapPendingNotifications = (requests: readonly PendingFollower[] = []) =>
  requests.map((request) => ({
    ...request,
    // Requests and notifications may have the same IDs, but stand in one list.
    key: `request-${request.id}`,
    type: NotificationType.PENDING_REQUEST,
    user: request.follower,
  }));

/** One row for each request, or a single row for all if there are more than the limit. */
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
