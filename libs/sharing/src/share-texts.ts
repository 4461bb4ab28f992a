import { type TextKey, useTranslation } from '@korvane/translations';
import type { ShareEntity } from './share-links';

/** The message that is shared with the link. */
export const MESSAGE_T_KEY: Record<ShareEntity, TextKey> = {
  activity: 'referral:share_activity',
  dashboard: 'referral:share_dashboard',
  profile: 'referral:share_profile',
  security: 'referral:share_security',
  watchlist: 'referral:share_watchlist',
};

/** The title of the linked page. */
export const SUBJECT_T_KEY: Record<ShareEntity, TextKey> = {
  activity: 'seo:activity_meta_title',
  dashboard: 'seo:dashboard_title',
  profile: 'seo:account_title',
  security: 'seo:instrument_title_stock',
  watchlist: 'seo:markets_meta_title_with_name',
};

/** A general message, for links whose content isn't loaded. */
export const useSharedLinkMessage = (entity: ShareEntity) => {
  const { t } = useTranslation();
  const key = MESSAGE_T_KEY[entity];
  return key ? { message: t(key), subject: t('referral:shared_subject') } : undefined;
};
