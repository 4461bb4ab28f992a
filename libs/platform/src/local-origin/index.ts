/** Where the local server answers: the page's own origin. */
export const LOCAL_ORIGIN = location.origin;
