import { keyValueStorage } from '@korvane/platform';
import { Logger } from '@korvane/utils';

/** Marks a link as an invitation. */
export const REFERRAL_MEDIUM = 'referral';

export const REFERRAL_COOKIE_NAME = 'auth.referral_code';

/** Keeps the code of the invitation that led here until somebody signs up; a later one replaces it. */
export const setReferralCodeToCookie = (code: string) => {
  keyValueStorage.setItem(REFERRAL_COOKIE_NAME, code).catch(Logger.error);
};

/** The empty text without an invitation. Nobody is kept from signing up because it can't be read. */
export const getReferralCode = async (): Promise<string> => {
  try {
    return (await keyValueStorage.getItem(REFERRAL_COOKIE_NAME)) ?? '';
  } catch (error) {
    Logger.error(error);
    return '';
  }
};

export const clearReferralCookie = async (): Promise<void> => {
  await keyValueStorage.removeItem(REFERRAL_COOKIE_NAME).catch(Logger.error);
};
