import { IS_IOS } from '@korvane/platform';
import { share, useReferralLink } from '@korvane/sharing';
import { useTranslation } from '@korvane/translations';
import { EVENTS, Toast, withBusy } from '@korvane/utils';
import { useState } from 'react';
import { useNavigation } from '../../../navigation/use-navigation';
import { WEB_APP_URL } from '../../../utils/config';

const ANALYTICS = {
  event: IS_IOS ? EVENTS.IOS_INVITE_SENT : EVENTS.ANDROID_INVITE_SENT,
  payload: { source: 'referral_screen' },
};

/** Returns a function that shares an invitation, and whether its link is still loading. */
export const useReferralShare = () => {
  const { t } = useTranslation();
  const { ifStillHere } = useNavigation();
  const [isWaiting, setWaiting] = useState(false);
  const getLink = useReferralLink({ webAppOrigin: WEB_APP_URL });
  const title = t('seo:invite_friend_title');
  const open = ifStillHere(({ url, isCounted }: Awaited<ReturnType<typeof getLink>>) => {
    if (!isCounted) Toast.error({ text: t('referral:link_not_counted') });
    // The usual text promises a reward, so it is used only if the link counts for one.
    const message = t(isCounted ? 'referral:shared_main' : 'referral:share_general');
    return share({ data: { url, title, subject: title, message }, analytics: ANALYTICS });
  });
  const invite = async () => open(await withBusy(setWaiting, getLink));
  return [invite, isWaiting] as const;
};
