/**
 * For answers that are kept in the store. It always sends a new request, because neither the cache
 * nor an identical request that is still running may know the newest changes. The answer isn't
 * written to the cache, because writing a large portfolio and reading it back would block the
 * application.
 */
export const FRESH_FOR_STORE = {
  fetchPolicy: 'no-cache',
  // `isForSession`: a guest who signs in stays on the screen that waits for the answer.
  context: { isForSession: false, queryDeduplication: false },
} as const;
