import { WEBVIEW_WEB_FORM_CONNECTION_ROUTE_SERVICE } from '@korvane/connections';

export interface WebFormAddress {
  /** Identifies the attempt to connect a broker. */
  uuid: string;
  broker: string;
  /** The addresses to open when the broker is connected, and when the user cancels. */
  redirectUrl: string;
  abortUrl: string;
}

/** Reads the page's address. Undefined if the application hasn't created it. */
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

/**
 * Only accepts the two addresses that the application uses, because a forged link may contain
 * others.
 */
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
