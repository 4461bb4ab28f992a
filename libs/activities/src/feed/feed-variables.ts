import { getAdvertising } from '../advertising';
import { ActivityFilterType } from '../vocabulary/activity-filters';

interface LanguagesOptions {
  filter: unknown;
  languages: string[];
}

const isFollowFilter = (filter: unknown) =>
  typeof filter === 'string' && filter.toUpperCase() === ActivityFilterType.FOLLOW;

/** The feed of followed profiles contains posts in all languages. */
export const getFeedLanguagesVariables = ({ filter, languages }: LanguagesOptions) => ({
  languages,
  feedLanguages: isFollowFilter(filter) ? undefined : languages,
});

/** Variables that each page reads again. A change of them alone doesn't reload the feed. */
export const getNonReactiveVariables = () => ({
  adOffset: getAdvertising().getAdsOffset(),
  adSession: getAdvertising().getAdsSession(),
});
