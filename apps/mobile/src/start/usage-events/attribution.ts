import { takeInstallParameters } from '@korvane/platform';
import { REFERRAL_MEDIUM, setReferralCodeToCookie } from '@korvane/sharing';
import { Logger } from '@korvane/utils';

type Link = { data?: Record<string, unknown> };

/** Finds the invitation that has led to the installation. */
export const initAppsFlyer = () =>
  takeInstallParameters()
    .then((data) => onDeepLinkCatch({ data }))
    .catch(Logger.error);

/** Stores the code of an invitation link until the user signs up. */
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
