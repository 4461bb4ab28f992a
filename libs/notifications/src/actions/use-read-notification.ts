import { useQueryClient } from '@korvane/query';
import { READ_NOTIFICATION } from '../documents/catalogue';

/** Returns a function that marks a notification as read. */
export const useReadNotification = () => {
  const client = useQueryClient();
  return async (id: number) => {
    await client.mutate(READ_NOTIFICATION, { variables: { id, payload: { read: true } } });
  };
};
