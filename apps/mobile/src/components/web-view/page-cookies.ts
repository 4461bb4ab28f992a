/** What a page of ours finds when it begins, by name. */
export type PageCookies = Readonly<Record<string, string>>;

/** As a page writes them down for its whole site. */
export const listCookies = (cookies: PageCookies = {}): string[] =>
  Object.entries(cookies).map(([name, value]) => `${name}=${encodeURIComponent(value)}; path=/`);

/** For a page of ours: what it was left under this name. */
export const readCookie = (name: string) =>
  new URLSearchParams(document.cookie.replaceAll('; ', '&')).get(name);

/** Names the attempt to connect a broker for which the application has opened the form. */
export const ATTEMPT_COOKIE = 'korvane-web-form-attempt';
