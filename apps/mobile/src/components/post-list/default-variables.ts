import { UserActivityType } from './activity-tab';

const FIRST_PAGE = { limit: 10, offset: 0 };

/** What the API is asked for by a tab with somebody's posts, or with those they have marked. */
export const getDefaultVariables = (tab: string, profile: string) =>
  tab === UserActivityType.ACTIVITY
    ? { ...FIRST_PAGE, profile }
    : { ...FIRST_PAGE, bookmark_profile: profile, ordering: '-bookmarks__created' };
