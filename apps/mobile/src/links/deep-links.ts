import { IS_WEB } from '@korvane/platform';
import { Analytics, Logger } from '@korvane/utils';
import { WEB_APP_URL } from '../utils/config';
import { hasShortDomain } from './hosts';
import { tryToOpenWebAppUrlInsideTheApp } from './open-link';

const DEEP_LINK_SCHEME = 'com.korvane.app';
/** Links of that scheme with this host stand for paths of the web application. */
const DEEP_LINK_WEB_NAMESPACE = 'web-link';
/**
 * Return from the page of an exchange, and from that of a bank that Plaid has opened. What has
 * opened the page handles the link.
 */
export const EXCHANGE_RETURN = '/coinbase/callback/mobile';
export const BANK_RETURN = '/callback/plaid';

/** Opens a link that the system has passed to the application. */
export const onDeepLinkCatch = async (url: string): Promise<void> => {
  try {
    const { host, pathname, search, hash, searchParams } = new URL(url);
    const emailLinkId = searchParams.get('link_id');
    if (emailLinkId) Analytics.trackClickedEmail(emailLinkId);
    // A browser always has an address. Without a path, it names no screen.
    if (IS_WEB && pathname === '/') return;
    if (pathname === EXCHANGE_RETURN || pathname === BANK_RETURN) return;
    // Only the first part of the path is reported, because the rest may be secret. All of a short
    // link is.
    const [, section] = hasShortDomain(url) ? [] : pathname.split('/');
    Analytics.log('Deep Link Opened', { url: [host, section].join('/') });

    if (!url.startsWith(DEEP_LINK_SCHEME)) await tryToOpenWebAppUrlInsideTheApp(url, () => true);
    else if (host === DEEP_LINK_WEB_NAMESPACE) {
      await tryToOpenWebAppUrlInsideTheApp(WEB_APP_URL + pathname + search + hash, () => true);
    }
  } catch (error) {
    Logger.error(error);
  }
};
