import { GET_PENDING_FOLLOWERS } from '../documents/follow-requests';
import { canBeGrouped, PENDING_FOLLOWERS_LIMIT } from '../grouping';
import { toNotification } from '../pending-notification';
import { usePages } from './use-pages';

/** Open requests to follow the signed-in member. */
export const usePendingFollowers = ({ limit = PENDING_FOLLOWERS_LIMIT }: { limit?: number } = {}) =>
  usePages(GET_PENDING_FOLLOWERS, {
    variables: { limit, offset: 0 },
    notifyOnNetworkStatusChange: true,
    select: (data) => data?.followers,
    isNeverComplete: true,
  });

/** Open follow requests as notifications. With `group`, several become one. */
export const usePendingFollowersNotifications = ({ limit, group }: NotificationsOptions = {}) => {
  const { data, count, ...pages } = usePendingFollowers({ limit });
  const notifications = data.map(toNotification);
  const [first] = notifications;
  const isOne = group && first && canBeGrouped(count) && notifications.length > 1;
  return {
    ...pages,
    count,
    data: isOne
      ? [
          {
            ...first,
            grouped: true,
            senders: data.slice(0, 2).map(({ follower }) => follower),
            count_senders: count,
          },
        ]
      : notifications,
  };
};

type NotificationsOptions = { limit?: number; group?: boolean };
