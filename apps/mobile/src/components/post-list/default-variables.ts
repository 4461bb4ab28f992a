import { UserActivityType } from './activity-tab';

const FIRST_PAGE = { limit: 10, offset: 0 };

/** The variables of the query for a member's posts or bookmarks. */
export const getDefaultVariables = (tab: string, profile: string) =>
  tab === UserActivityType.ACTIVITY
    ? { ...FIRST_PAGE, profile }
    : { ...FIRST_PAGE, bookmark_profile: profile, ordering: '-bookmarks__created' };
