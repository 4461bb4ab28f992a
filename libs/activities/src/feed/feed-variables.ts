import { getAdvertising } from '../advertising';
import { ActivityFilterType } from '../vocabulary/activity-filters';

interface LanguagesOptions {
  filter: unknown;
  languages: string[];
}

const isFollowFilter = (filter: unknown) =>
  typeof filter === 'string' && filter.toUpperCase() === ActivityFilterType.FOLLOW;

/** Whoever follows somebody wants to read all of it, in whatever language. */
export const getFeedLanguagesVariables = ({ filter, languages }: LanguagesOptions) => ({
  languages,
  feedLanguages: isFollowFilter(filter) ? undefined : languages,
});

/** Asked for with every page: when they change alone, nothing is loaded again. */
export const getNonReactiveVariables = () => ({
  adOffset: getAdvertising().getAdsOffset(),
  adSession: getAdvertising().getAdsSession(),
});
