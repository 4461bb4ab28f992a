import { useQueryClient } from '@korvane/query';
import { READ_NOTIFICATION } from '../documents/catalogue';

/** Gives a function that marks a notice as opened, wherever it is shown. */
export const useReadNotification = () => {
  const client = useQueryClient();
  return async (id: number) => {
    await client.mutate(READ_NOTIFICATION, { variables: { id, payload: { read: true } } });
  };
};
