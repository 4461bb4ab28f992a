import { keyValueStorage } from '@korvane/platform';
import { Logger } from '@korvane/utils';

/** Marks a link as an invitation. */
export const REFERRAL_MEDIUM = 'referral';

export const REFERRAL_COOKIE_NAME = 'auth.referral_code';

/** Anybody can write a link, and a request can't carry other signs in its head. */
const isReferralCode = (code: unknown): code is string =>
  typeof code === 'string' && /^[\x20-\x7e]{1,256}$/.test(code);

/** Keeps the code of the invitation that led here until somebody signs up; a later one replaces it. */
export const setReferralCodeToCookie = (code: unknown) => {
  if (!isReferralCode(code)) return;
  keyValueStorage.setItem(REFERRAL_COOKIE_NAME, code).catch(Logger.error);
};

/** The empty text without an invitation. Nobody is kept from signing up because it can't be read. */
export const getReferralCode = async (): Promise<string> => {
  try {
    const code = await keyValueStorage.getItem(REFERRAL_COOKIE_NAME);
    // What was kept once wasn't always checked.
    return isReferralCode(code) ? code : '';
  } catch (error) {
    Logger.error(error);
    return '';
  }
};

export const clearReferralCookie = async (): Promise<void> => {
  await keyValueStorage.removeItem(REFERRAL_COOKIE_NAME).catch(Logger.error);
};
