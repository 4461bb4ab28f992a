/** Not needed on phones: the keyboard opens only once the page is ready. */
export const useEarlyKeys = (_editor: unknown) => {};
