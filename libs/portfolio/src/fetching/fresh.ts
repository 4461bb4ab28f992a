/**
 * For answers that are kept in the store. It always sends a new request, because neither the cache
 * nor an identical request that is still running may know the newest changes. The answer isn't
 * written to the cache, because writing a large portfolio and reading it back would block the
 * application.
 */
export const FRESH_FOR_STORE = {
  fetchPolicy: 'no-cache',
  context: { queryDeduplication: false },
} as const;
