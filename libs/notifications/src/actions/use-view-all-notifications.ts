import { useQueryClient } from '@korvane/query';
import {
  GET_HAS_UNVIEWED_NOTIFICATIONS,
  VIEW_AND_READ_ALL_NOTIFICATIONS,
} from '../documents/catalogue';
import { renewLists } from './renew-lists';

/** Tells that all notices have been seen, not that they have been opened. */
export const useViewAllNotifications = () => {
  const client = useQueryClient();
  return async () => {
    await client.mutate(VIEW_AND_READ_ALL_NOTIFICATIONS, {
      variables: { payload: { viewed: true } },
    });
    renewLists(client, [GET_HAS_UNVIEWED_NOTIFICATIONS]);
  };
};
