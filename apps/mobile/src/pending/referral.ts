/** The code of the invitation that led here; the empty text without one. None are kept yet. */
export const getReferralCode = async (): Promise<string> => '';
export const setReferralCodeToCookie = (_code: string) => {};
export const clearReferralCookie = async (): Promise<void> => {};

/** Invites to invite others; there is nothing to win yet. */
export const ReferralBanner = () => null;
