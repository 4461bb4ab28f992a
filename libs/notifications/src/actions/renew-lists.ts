import type { DocumentNode, QueryClient } from '@korvane/query';
import { GET_HAS_UNVIEWED_NOTIFICATIONS } from '../documents/catalogue';
import { GET_PENDING_FOLLOWERS } from '../documents/follow-requests';
import { GET_NOTIFICATIONS } from '../documents/notifications';

/** Queries whose results change when a follow request is answered. */
export const QUERIES_TO_REFETCH: DocumentNode[] = [
  GET_NOTIFICATIONS,
  GET_PENDING_FOLLOWERS,
  GET_HAS_UNVIEWED_NOTIFICATIONS,
];

/**
 * Reloads the shown queries in the background. Failures are ignored. Lists with several loaded
 * pages aren't reloaded, because they would start again and other entries would move under the
 * user's finger. The cache rules have removed the answered request from them.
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

/** Whether more than one page is loaded. */
const isContinued = (query: Asked) => {
  const [list] = Object.values(query.getCurrentResult().data ?? {}) as { results?: unknown[] }[];
  return (list?.results?.length ?? 0) > (query.variables.limit ?? 0);
};
