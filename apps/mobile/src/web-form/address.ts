import { WEBVIEW_WEB_FORM_CONNECTION_ROUTE_SERVICE } from '@korvane/connections';

export interface WebFormAddress {
  /** The attempt to connect a broker. */
  uuid: string;
  broker: string;
  /** Where the page leads when the broker is connected, and when it isn't wanted. */
  redirectUrl: string;
  abortUrl: string;
}

/** What the page's address asks for; nothing if it isn't one that the application has made. */
export const readAddress = (address: string): WebFormAddress | undefined => {
  const { query = {} } = WEBVIEW_WEB_FORM_CONNECTION_ROUTE_SERVICE.parseFullRoute(address) ?? {};
  const { uuid, broker, redirectUrl, abortUrl } = query;
  const isOurs =
    uuid && broker && isEnding(redirectUrl, '/callback') && isEnding(abortUrl, '/abort');
  if (!isOurs) return undefined;
  return {
    uuid: String(uuid),
    broker: String(broker),
    redirectUrl: String(redirectUrl),
    abortUrl: String(abortUrl),
  };
};

/** Anybody can write an address: the page leads to no script, and to no page that it wasn't made for. */
const isEnding = (address: unknown, path: string) => {
  const { protocol, origin, pathname, search, hash } = parse(String(address)) ?? {};
  const isSafe = protocol === 'https:' || origin === location.origin;
  return isSafe && pathname?.endsWith(path) && !search && !hash;
};

const parse = (address: string) => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};
