import { type QueryClient, useQueryClient } from '@korvane/query';
import {
  GET_HAS_UNVIEWED_NOTIFICATIONS,
  VIEW_AND_READ_ALL_NOTIFICATIONS,
} from '../documents/catalogue';
import { renewLists } from './renew-lists';

/** Returns a function that marks all notifications as viewed, but not as read. */
export const useViewAllNotifications = () => {
  const client = useQueryClient();
  return () => viewAll(client);
};

const viewAll = async (client: QueryClient) => {
  try {
    const payload = { viewed: true };
    await client.mutate(VIEW_AND_READ_ALL_NOTIFICATIONS, { variables: { payload } });
  } finally {
    // Runs also after a lost answer, because the server may have saved the change.
    renewLists(client, [GET_HAS_UNVIEWED_NOTIFICATIONS]);
  }
};
