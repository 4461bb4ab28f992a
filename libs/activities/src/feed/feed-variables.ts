import { DEFAULT_FEED_LANGUAGES } from '@korvane/settings';
import { getAdvertising } from '../advertising';
import { ActivityFilterType } from '../vocabulary/activity-filters';

const FEED_LIMIT = 10;
const ADS_LIMIT = 2;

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
  adsOffset: getAdvertising().getAdsOffset(),
  adsSession: getAdvertising().getAdsSession(),
});

export const FIRST_PAGE = { feedLimit: FEED_LIMIT, feedOffset: 0 };

export const getInitialVariables = (filter: ActivityFilterType) => ({
  ...FIRST_PAGE,
  ...getNonReactiveVariables(),
  adsLimit: ADS_LIMIT,
  adsSkip: true,
  feedOrdering: filter.toLowerCase(),
  languages: DEFAULT_FEED_LANGUAGES,
});
