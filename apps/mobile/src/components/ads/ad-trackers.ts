import { BaseSessionModule, ListTracker } from '@korvane/utils';

/** Each advertisement counts as seen once per session, which ends when the application is left. */
export const adSession = new BaseSessionModule();

/** Codes of the sponsored posts that were placed in a feed, and of those that the user has seen. */
export const adTrackers = { list: new ListTracker(), viewed: new ListTracker() };

/** Number of placed advertisements that the user hasn't seen; the offset of the next request. */
export const getAdsOffset = () => adTrackers.list.size - adTrackers.viewed.size;

/** Called when the account changes, because another user hasn't seen any advertisements yet. */
export const clearAdTrackers = () => {
  adTrackers.list.clear();
  adTrackers.viewed.clear();
};
