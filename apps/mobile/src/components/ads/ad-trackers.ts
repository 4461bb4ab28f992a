import { BaseSessionModule, ListTracker } from '@korvane/utils';

/** The time in which each advertisement counts as seen once: until the application is left. */
export const adSession = new BaseSessionModule();

/** Codes of the posts that advertise: those placed in a feed, and those that were seen there. */
export const adTrackers = { list: new ListTracker(), viewed: new ListTracker() };

/** How many wait to be seen; the API goes on after them. */
export const getAdsOffset = () => adTrackers.list.size - adTrackers.viewed.size;

/** Somebody else sees them for the first time. */
export const clearAdTrackers = () => {
  adTrackers.list.clear();
  adTrackers.viewed.clear();
};
