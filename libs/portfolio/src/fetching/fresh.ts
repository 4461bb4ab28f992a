/** Asks the server itself: what an earlier request brings may lack what has changed since. */
export const FRESH = {
  fetchPolicy: 'network-only',
  context: { queryDeduplication: false },
} as const;
