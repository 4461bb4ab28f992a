/** The tabs of feeds. Each value is also the order that the API is asked for. */
export const ActivityTab = {
  TRENDING: 'trending',
  RECENT: 'recent',
  FOLLOWERS: 'follow',
  TRENDING_GLOBAL: 'trending_global',
  HASHTAG_RECENT: 'recent',
  BOOKMARK: 'bookmark',
} as const;
export type ActivityTab = (typeof ActivityTab)[keyof typeof ActivityTab];

/** The tabs of a profile that hold posts. */
export const UserActivityType = { ACTIVITY: 'activity', BOOKMARK: 'bookmark' } as const;
export type UserActivityType = (typeof UserActivityType)[keyof typeof UserActivityType];

/** What is read here counts towards having seen the feed. */
export const FEED_ANALYTICS_TYPES: readonly ActivityTab[] = [
  ActivityTab.TRENDING,
  ActivityTab.RECENT,
  ActivityTab.FOLLOWERS,
];
