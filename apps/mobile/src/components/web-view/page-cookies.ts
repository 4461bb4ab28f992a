/** What a page of ours finds when it begins, by name. */
export type PageCookies = Readonly<Record<string, string>>;

/** As a page writes them down for its whole site. */
export const listCookies = (cookies: PageCookies = {}): string[] =>
  Object.entries(cookies).map(([name, value]) => `${name}=${encodeURIComponent(value)}; path=/`);
