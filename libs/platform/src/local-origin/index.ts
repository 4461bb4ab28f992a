/** The origin of the local server, which also serves the page. Empty in tests without a page. */
export const LOCAL_ORIGIN = globalThis.location?.origin ?? '';
