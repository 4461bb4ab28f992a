import { IS_API_LOCAL, WEB_APP_URL, WEB_FORM_TEST_ENV_ORIGIN } from '../utils/config';

const list = (hosts = ''): string[] => hosts.toLowerCase().match(/[^\s,]+/g) ?? [];

/** Hosts of the web application, whose addresses open as screens. */
const APP_HOSTS = [
  hostOf(WEB_APP_URL),
  hostOf(WEB_FORM_TEST_ENV_ORIGIN),
  ...list(process.env.EXPO_PUBLIC_APP_LINK_HOSTS),
].filter(Boolean);

/** Hosts of short links. The API returns their full addresses. */
const SHORT_LINK_HOSTS = list(process.env.EXPO_PUBLIC_SHORT_LINK_HOSTS);

export const hasAppDomain = (url: string): boolean => APP_HOSTS.includes(hostOf(url));
export const hasShortDomain = (url: string): boolean =>
  SHORT_LINK_HOSTS.includes(hostOf(url)) || isShortLinkOfSandbox(url);

/** The sandbox has the same host for short links as for the application. */
const isShortLinkOfSandbox = (url: string) =>
  IS_API_LOCAL && hasAppDomain(url) && new URL(url).pathname.startsWith('/s/');

/** The host of a web address, or an empty text for any other address. */
function hostOf(address: string): string {
  try {
    const { protocol, host } = new URL(address);
    return /^https?:$/.test(protocol) ? host : '';
  } catch {
    return '';
  }
}
