/**
 * Always sends a new request. Neither the cache nor an identical request that is still running may
 * know the newest changes.
 */
export const FRESH = {
  fetchPolicy: 'network-only',
  context: { queryDeduplication: false },
} as const;

/**
 * Like `FRESH`, for answers that are kept in the store. Writing a large portfolio to the cache of
 * the API client and reading it back would block the application.
 */
export const FRESH_FOR_STORE = { ...FRESH, fetchPolicy: 'no-cache' } as const;
