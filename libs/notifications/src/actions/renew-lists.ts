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

/**
 * Asks again for what is shown; nobody waits for it, and a failure leaves what was known. A list of
 * several pages would begin anew, and other people come to stand under the finger that has just
 * answered one: it only loses who was answered.
 */
export const renewLists = (client: QueryClient, queries: DocumentNode[]) => {
  client
    .refetchQueries(
      'active',
      (query) => queries.includes(query.options.query) && !isContinued(query),
    )
    .catch(() => {});
};

interface Asked {
  getCurrentResult: () => { data?: unknown };
  variables: { limit?: number };
}

/** More is shown than one answer holds. */
const isContinued = (query: Asked) => {
  const [list] = Object.values(query.getCurrentResult().data ?? {}) as { results?: unknown[] }[];
  return (list?.results?.length ?? 0) > (query.variables.limit ?? 0);
};
