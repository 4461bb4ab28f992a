/** What is counted of a post: that somebody else than its author has seen it. */
export const VISITED = 'activity_visited';
/** What is counted of a shared portfolio: that somebody has opened it. */
export const SHARE_VIEWED = 'shared_dashboard_viewed';
/** That a profile was looked at. */
export const PROFILE_VIEWED = 'profile_viewed';
