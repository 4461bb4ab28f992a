import { LOCAL_ORIGIN } from '@korvane/platform';

const [host] = process.env.EXPO_PUBLIC_SHORT_LINK_HOSTS?.match(/[^\s,]+/) ?? [];
const origin = host ? `https://${host}` : LOCAL_ORIGIN;

/**
 * Where the page of a bank leads in the end. Nothing is shown there: the application hears of it and
 * goes on by itself.
 */
export const OPENBANKING_REDIRECT_URL = `${origin}/finapi`;
export const OPENBANKING_ABORT_URL = `${OPENBANKING_REDIRECT_URL}/abort`;
export const OPENBANKING_ERROR_URL = `${OPENBANKING_REDIRECT_URL}/error`;
