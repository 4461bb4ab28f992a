import type { DocumentNode, QueryClient } from '@korvane/query';
import { GET_HAS_UNVIEWED_NOTIFICATIONS } from '../documents/catalogue';
import { GET_PENDING_FOLLOWERS } from '../documents/follow-requests';
import { GET_NOTIFICATIONS } from '../documents/notifications';

/** What an answer to a request changes. */
export const QUERIES_TO_REFETCH: DocumentNode[] = [
  GET_NOTIFICATIONS,
  GET_PENDING_FOLLOWERS,
  GET_HAS_UNVIEWED_NOTIFICATIONS,
];

/** Asks again for what is shown; nobody waits for it, and a failure leaves what was known. */
export const renewLists = (client: QueryClient, queries: DocumentNode[]) => {
  client
    .refetchQueries('active', {
      onQueryUpdated: ({ options }) => queries.includes(options.query),
    })
    .catch(() => {});
};
