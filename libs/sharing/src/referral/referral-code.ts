import { keyValueStorage } from '@korvane/platform';
import { Logger } from '@korvane/utils';

/** The `utm_medium` of invitation links. */
export const REFERRAL_MEDIUM = 'referral';

export const REFERRAL_COOKIE_NAME = 'auth.referral_code';

/**
 * Codes come from links, so they can have any content. Only these characters are allowed in a
 * request header.
 */
const isReferralCode = (code: unknown): code is string =>
  typeof code === 'string' && /^[\x20-\x7e]{1,256}$/.test(code);

/** Stores the code of an invitation until the user signs up. A later invitation replaces it. */
export const setReferralCodeToCookie = (code: unknown) => {
  if (!isReferralCode(code)) return;
  keyValueStorage.setItem(REFERRAL_COOKIE_NAME, code).catch(Logger.error);
};

/**
 * The stored code; empty if there is none. A storage error doesn't prevent the user from signing
 * up.
 */
export const getReferralCode = async (): Promise<string> => {
  try {
    const code = await keyValueStorage.getItem(REFERRAL_COOKIE_NAME);
    // Earlier releases stored codes without this check.
    return isReferralCode(code) ? code : '';
  } catch (error) {
    Logger.error(error);
    return '';
  }
};

export const clearReferralCookie = async (): Promise<void> => {
  await keyValueStorage.removeItem(REFERRAL_COOKIE_NAME).catch(Logger.error);
};
