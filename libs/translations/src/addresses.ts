import { LOCAL_ORIGIN } from '@korvane/platform';

/** The origins of web addresses in the texts, so that the texts don't contain host names. */
export const WEB_SITE_URL = process.env.EXPO_PUBLIC_WEB_SITE_URL || LOCAL_ORIGIN;
export const HELP_CENTRE_URL = process.env.EXPO_PUBLIC_HELP_CENTRE_URL || LOCAL_ORIGIN;
/** The website on which users create the key that connects their account. */
export const BINANCE_HOST = 'www.binance.com';
