import { LOCAL_ORIGIN } from '@korvane/platform';

const [host] = process.env.EXPO_PUBLIC_SHORT_LINK_HOSTS?.match(/[^\s,]+/) ?? [];
const origin = host ? `https://${host}` : LOCAL_ORIGIN;

/**
 * The address that a bank's page opens at its end. It shows no page: the application recognises it
 * and continues.
 */
export const OPENBANKING_REDIRECT_URL = `${origin}/finapi`;
export const OPENBANKING_ABORT_URL = `${OPENBANKING_REDIRECT_URL}/abort`;
export const OPENBANKING_ERROR_URL = `${OPENBANKING_REDIRECT_URL}/error`;
