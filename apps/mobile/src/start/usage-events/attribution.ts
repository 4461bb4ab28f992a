import { attribution } from '@korvane/platform';
import { REFERRAL_MEDIUM, setReferralCodeToCookie } from '@korvane/sharing';
import { Logger } from '@korvane/utils';

type Link = { data?: Record<string, unknown> };

/** Listens for links that lead through the store, and remember who has invited somebody. */
export const initAppsFlyer = () => attribution?.start({ onDeepLink: onDeepLinkCatch });

/** Keeps the code of the invitation, if there is one in the link, until somebody signs up. */
export const onDeepLinkCatch = ({ data = {} }: Link) => {
  try {
    const code = readCode(data);
    if (code) setReferralCodeToCookie(String(code));
  } catch (error) {
    Logger.error(error);
  }
};

const readCode = (data: Record<string, unknown>) =>
  (data.utm_medium === REFERRAL_MEDIUM && data.utm_campaign) ||
  (data.deep_link_sub1 === REFERRAL_MEDIUM && data.deep_link_sub2);
