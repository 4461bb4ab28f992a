import { IS_IOS } from '@korvane/platform';
import { share, useReferralLink } from '@korvane/sharing';
import { useTranslation } from '@korvane/translations';
import { EVENTS } from '@korvane/utils';
import { WEB_APP_URL } from '../../utils/config';

const ANALYTICS = {
  event: IS_IOS ? EVENTS.IOS_INVITE_SENT : EVENTS.ANDROID_INVITE_SENT,
  payload: { source: 'referral_screen' },
};

/** Gives a function that sends an invitation. */
export const useReferralShare = () => {
  const { t } = useTranslation();
  const url = useReferralLink({ webAppOrigin: WEB_APP_URL });
  const title = t('seo:invite_friend_title');
  return () =>
    share({
      data: { url, title, subject: title, message: t('referral:shared_main') },
      analytics: ANALYTICS,
    });
};
