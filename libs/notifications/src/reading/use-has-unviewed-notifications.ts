import { useIsLoggedIn } from '@korvane/auth';
import { useQuery } from '@korvane/query';
import { GET_HAS_UNVIEWED_NOTIFICATIONS } from '../documents/catalogue';

/** Whether there are unviewed notifications or open follow requests. */
export const useHasUnviewedNotifications = () => {
  const isLoggedIn = useIsLoggedIn();
  const { data, refetch } = useQuery(GET_HAS_UNVIEWED_NOTIFICATIONS, {
    fetchPolicy: 'cache-and-network',
    refetchWritePolicy: 'merge',
    skip: !isLoggedIn,
  });
  const hasUnviewed = Boolean(data?.notifications?.count || data?.followers?.count);
  // A skipped query would be sent by `refetch`, and the API refuses it to guests.
  return [hasUnviewed, { refetch: () => isLoggedIn && refetch() }] as const;
};
