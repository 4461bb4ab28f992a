/** The tabs of the feeds. Each value is also the order in the API's query. */
export const ActivityTab = {
  TRENDING: 'trending',
  RECENT: 'recent',
  FOLLOWERS: 'follow',
  TRENDING_GLOBAL: 'trending_global',
  HASHTAG_RECENT: 'recent',
  BOOKMARK: 'bookmark',
} as const;
export type ActivityTab = (typeof ActivityTab)[keyof typeof ActivityTab];

/** The tabs of a profile with posts. */
export const UserActivityType = { ACTIVITY: 'activity', BOOKMARK: 'bookmark' } as const;
export type UserActivityType = (typeof UserActivityType)[keyof typeof UserActivityType];

/** In these tabs, the visible posts are reported as seen in the feed. */
export const FEED_ANALYTICS_TYPES: readonly ActivityTab[] = [
  ActivityTab.TRENDING,
  ActivityTab.RECENT,
  ActivityTab.FOLLOWERS,
];
