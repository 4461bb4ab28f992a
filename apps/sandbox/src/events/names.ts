/** A post was seen by another member than its author. */
export const VISITED = 'activity_visited';
/** A shared portfolio was opened. */
export const SHARE_VIEWED = 'shared_dashboard_viewed';
/** A profile was opened. */
export const PROFILE_VIEWED = 'profile_viewed';
