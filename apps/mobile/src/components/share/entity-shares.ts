import { getMetaText } from '@korvane/instruments';
import { ShareEntity, SUBJECT_T_KEY } from '@korvane/sharing';
import type { Translate } from '@korvane/translations';
import { createUseShare } from './create-use-share';

type Person = { first_name?: string | null; username?: string | null };

/** Subject that names the owner of the entity. */
export const getPersonalSubject =
  (entity: ShareEntity) =>
  (t: Translate, { profile }: { profile?: Person | null }) =>
    t(SUBJECT_T_KEY[entity], {
      name: profile?.first_name || profile?.username,
      name_postfix: t('shared:name_postfix', { after: ' ' }),
      username: profile?.username,
    });

export const useDashboardShare = createUseShare({
  entity: ShareEntity.DASHBOARD,
  getSubject: (t) => t(SUBJECT_T_KEY.dashboard),
});

export const useInstrumentShare = createUseShare({
  entity: ShareEntity.SECURITY,
  getSubject: (t, { instrument }: { instrument: Parameters<typeof getMetaText>[0] }) =>
    getMetaText(instrument, t).title,
});

export const useProfileShare = createUseShare({
  entity: ShareEntity.PROFILE,
  getSubject: getPersonalSubject(ShareEntity.PROFILE),
});

export const useActivityShare = createUseShare({
  entity: ShareEntity.ACTIVITY,
  getSubject: getPersonalSubject(ShareEntity.ACTIVITY),
});
