/** Where the local server answers: the page's own origin. Some tests have no page. */
export const LOCAL_ORIGIN = globalThis.location?.origin ?? '';
