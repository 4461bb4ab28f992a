import { type QueryClient, useQueryClient } from '@korvane/query';
import {
  GET_HAS_UNVIEWED_NOTIFICATIONS,
  VIEW_AND_READ_ALL_NOTIFICATIONS,
} from '../documents/catalogue';
import { renewLists } from './renew-lists';

/** Tells that all notices have been seen, not that they have been opened. */
export const useViewAllNotifications = () => {
  const client = useQueryClient();
  return () => viewAll(client);
};

const viewAll = async (client: QueryClient) => {
  try {
    const payload = { viewed: true };
    await client.mutate(VIEW_AND_READ_ALL_NOTIFICATIONS, { variables: { payload } });
  } finally {
    // Also when the answer was lost.
    renewLists(client, [GET_HAS_UNVIEWED_NOTIFICATIONS]);
  }
};
