import { useIsLoggedIn } from '@korvane/auth';
import { useTranslation } from '@korvane/translations';
import { toLowerCase } from '@korvane/utils';
import { useState } from 'react';

/** In lower case, these are also the values of the API's `ordering`. */
export const ActivityFilterType = {
  FOLLOW: 'FOLLOW',
  RECENT: 'RECENT',
  TRENDING: 'TRENDING',
  TRENDING_GLOBAL: 'TRENDING_GLOBAL',
} as const;
export type ActivityFilterType = (typeof ActivityFilterType)[keyof typeof ActivityFilterType];

const { FOLLOW, RECENT, TRENDING, TRENDING_GLOBAL } = ActivityFilterType;

/** @public */
export const ACTIVITY_FILTERS = [RECENT, TRENDING, TRENDING_GLOBAL, FOLLOW];
export const FEED_ACTIVITY_FILTERS = [TRENDING, RECENT, FOLLOW];
export const INSTRUMENT_ACTIVITY_FILTERS = [RECENT, TRENDING_GLOBAL];
export const HASHTAG_ACTIVITY_FILTERS = [TRENDING_GLOBAL, RECENT];

interface FilterOptions {
  filterTypes: readonly ActivityFilterType[];
  initialSelected?: ActivityFilterType;
}

/** The available filters. Guests can't filter by followed profiles. */
export const useActivityFilters = ({ filterTypes, initialSelected }: FilterOptions) => {
  const { t } = useTranslation();
  const isLoggedIn = useIsLoggedIn();
  const offered = filterTypes.filter((type) => isLoggedIn || type !== FOLLOW);
  const [initial] = useState(initialSelected ?? offered[0]);
  const [chosen, setSelected] = useState(initial);
  const selected = getSelected(offered, chosen, initial);
  // Stores the replacement, so that a removed filter isn't selected again when it comes back.
  if (selected !== chosen) setSelected(selected);

  const filters = offered.map((value) => ({
    selected: value === selected,
    text: t(`activities:${toLowerCase(value)}`),
    value,
  }));
  return { filters, selected, setSelected };
};

const getSelected = (
  offered: readonly ActivityFilterType[],
  chosen: ActivityFilterType | undefined,
  initial: ActivityFilterType | undefined,
) => {
  if (offered.length === 0) return initial;
  return chosen && offered.includes(chosen) ? chosen : offered[0];
};
