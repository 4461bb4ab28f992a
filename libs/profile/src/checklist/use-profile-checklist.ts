import { getProfileSmallAvatar } from '@korvane/thumbnails';
import { useTranslation } from '@korvane/translations';
import { sortBy } from 'es-toolkit/array';
import { useState } from 'react';
import { useMyBaseProfile } from '../own/own-profile';
import { useProfile } from '../reading/use-profile';
import { ProfileChecklistOptionType } from '../vocabulary';

const { AVATAR, DESCRIPTION, IMPORT, WATCHLIST } = ProfileChecklistOptionType;

interface Options {
  /** Called when the user selects a step. */
  cbs: Partial<Record<ProfileChecklistOptionType, () => void>>;
  /** Whether the user has a portfolio besides the sample. */
  hasPortfolio: boolean;
}

/** The steps that complete a new member's profile, open steps first. */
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
