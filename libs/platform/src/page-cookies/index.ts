/** Does nothing: a browser doesn't let one site delete the cookies of others. */
export const clearPageCookies = async () => {};
