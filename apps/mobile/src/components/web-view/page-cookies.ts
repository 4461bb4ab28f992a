/** Cookies for one of our own pages, by name. */
export type PageCookies = Readonly<Record<string, string>>;

/** The cookies as strings for `document.cookie`, valid for the whole site. */
export const listCookies = (cookies: PageCookies = {}): string[] =>
  Object.entries(cookies).map(([name, value]) => `${name}=${encodeURIComponent(value)}; path=/`);

/** For our own pages: the value of a cookie. */
export const readCookie = (name: string) =>
  new URLSearchParams(document.cookie.replaceAll('; ', '&')).get(name);

/** The attempt to connect a broker for which the application has opened the form. */
export const ATTEMPT_COOKIE = 'korvane-web-form-attempt';
