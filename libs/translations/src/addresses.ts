import { LOCAL_ORIGIN } from '@korvane/platform';

/** Texts that are web addresses are built from these two, so that no table names a host. */
export const WEB_SITE_URL = process.env.EXPO_PUBLIC_WEB_SITE_URL || LOCAL_ORIGIN;
export const HELP_CENTRE_URL = process.env.EXPO_PUBLIC_HELP_CENTRE_URL || LOCAL_ORIGIN;
/** Where people create the key that connects their exchange account; shown as well as opened. */
export const BINANCE_HOST = 'www.binance.com';
