import { getProfileSmallAvatar } from '@korvane/thumbnails';
import { useTranslation } from '@korvane/translations';
import { sortBy } from 'es-toolkit/array';
import { useState } from 'react';
import { useMyBaseProfile } from '../own/own-profile';
import { useProfile } from '../reading/use-profile';
import { ProfileChecklistOptionType } from '../vocabulary';

const { AVATAR, DESCRIPTION, IMPORT, WATCHLIST } = ProfileChecklistOptionType;

interface Options {
  /** What happens when somebody picks a step. */
  cbs: Partial<Record<ProfileChecklistOptionType, () => void>>;
  /** One that isn't the sample. */
  hasPortfolio: boolean;
}

/** What is still to be done before others can see who one is; the open steps stand first. */
export const useProfileChecklist = ({ cbs, hasPortfolio }: Options) => {
  const { t } = useTranslation();
  const [hidden, setHidden] = useState(false);
  const username = useMyBaseProfile()?.username ?? '';
  const { meta, profile } = useProfile({ variables: { username }, skip: !username });

  const steps = [
    {
      type: AVATAR,
      completed: getProfileSmallAvatar(profile?.thumbnail) !== '',
      text: t('profile:profile_picture'),
    },
    { type: IMPORT, completed: hasPortfolio, text: t('profile:profile_import') },
    { type: WATCHLIST, completed: meta.hasWatchlist, text: t('profile:profile_reaction') },
    {
      type: DESCRIPTION,
      completed: Boolean(profile?.description),
      text: t('profile:profile_description'),
    },
  ].map((step) => ({ ...step, onInteract: cbs[step.type] }));
  const completedCount = steps.filter(({ completed }) => completed).length;

  return {
    options: sortBy(steps, [({ completed }) => Number(completed)]),
    completed: completedCount === steps.length,
    completedCount,
    totalCount: steps.length,
    hidden,
    toggleHide: () => setHidden((current) => !current),
  };
};
