import { useIsLoggedIn } from '@korvane/auth';
import { useQuery } from '@korvane/query';
import { GET_HAS_UNVIEWED_NOTIFICATIONS } from '../documents/catalogue';

/** Whether there are unviewed notifications or open follow requests. */
export const useHasUnviewedNotifications = () => {
  const { data, refetch } = useQuery(GET_HAS_UNVIEWED_NOTIFICATIONS, {
    fetchPolicy: 'cache-and-network',
    refetchWritePolicy: 'merge',
    skip: !useIsLoggedIn(),
  });
  const hasUnviewed = Boolean(data?.notifications?.count || data?.followers?.count);
  return [hasUnviewed, { refetch }] as const;
};
