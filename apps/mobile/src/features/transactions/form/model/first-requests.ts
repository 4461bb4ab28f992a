import type { QueryClient } from '@korvane/query';
import type { SaveRequest } from './use-stored-entries';

/**
 * By session and portfolio, the requests for the first transaction of a new portfolio, until it is
 * stored. Whoever enters the same transaction in another form continues them.
 */
const firstRequests = new WeakMap<object, Map<number, readonly SaveRequest[]>>();

export const getFirstRequests = (queryClient: QueryClient) => {
  const session = queryClient.getSession();
  const known = firstRequests.get(session) ?? new Map<number, readonly SaveRequest[]>();
  firstRequests.set(session, known);
  return known;
};
