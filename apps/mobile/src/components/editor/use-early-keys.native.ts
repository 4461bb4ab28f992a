/** A phone's keyboard opens only once the page is there. */
export const useEarlyKeys = (_editor: unknown) => {};
