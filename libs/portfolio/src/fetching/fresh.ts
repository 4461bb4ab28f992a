/** Asks the server itself: what an earlier request brings may lack what has changed since. */
export const FRESH = {
  fetchPolicy: 'network-only',
  context: { queryDeduplication: false },
} as const;

/**
 * The same for what the store keeps. In the cache of the API client a large portfolio would be written
 * and read back in one piece, and the application would stand still meanwhile.
 */
export const FRESH_FOR_STORE = { ...FRESH, fetchPolicy: 'no-cache' } as const;
