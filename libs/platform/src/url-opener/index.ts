import { checkProtocol } from './check-protocol';

/** Opens a page in a new tab, or an address such as `mailto:` in the program for it. */
export const openUrl = async (url: string) => {
  checkProtocol(url);
  window.open(url, /^http/i.test(url) ? '_blank' : '_self', 'noopener');
};

/** On phones, shows pages over the application. Not available in a browser. */
export const inAppBrowser = { isAvailable: async () => false, open: openUrl };
