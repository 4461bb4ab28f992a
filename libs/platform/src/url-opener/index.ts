import { checkProtocol } from './check-protocol';

/** Opens a page in a browser, or an address in the application that knows its kind. */
export const openUrl = async (url: string) => {
  checkProtocol(url);
  window.open(url, /^http/i.test(url) ? '_blank' : '_self', 'noopener');
};

/** Shows pages above the application; a browser has no place for that. */
export const inAppBrowser = { isAvailable: async () => false, open: openUrl };
