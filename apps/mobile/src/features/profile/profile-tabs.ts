import type { Translate } from '@korvane/translations';
import type { TabRoute } from '../../controls/TabView/tabs';
import { TEST_IDS } from '../../test-ids';

export const UserProfileTabs = {
  ACTIVITY: 'activity',
  BOOKMARK: 'bookmark',
  PORTFOLIO: 'portfolio',
  WATCHLIST: 'watchlist',
} as const;
export type UserProfileTabs = (typeof UserProfileTabs)[keyof typeof UserProfileTabs];

type ProfileTab = TabRoute & { key: UserProfileTabs; index: number };

const { ACTIVITY, BOOKMARK, PORTFOLIO, WATCHLIST } = UserProfileTabs;
const TEST = TEST_IDS.PROFILE_SCREEN;

/** All tabs are always shown. A tab with private contents explains that they are private. */
export const getProfileTabs = (t: Translate): ProfileTab[] =>
  [
    { key: ACTIVITY, title: t('activities:activities'), testID: TEST.ACTIVITY_TAB },
    { key: PORTFOLIO, title: t('shared:portfolio'), testID: TEST.PORTFOLIO_TAB },
    { key: WATCHLIST, title: t('markets:watchlist'), testID: TEST.WATCHLIST_TAB },
    { key: BOOKMARK, title: t('activities:bookmarks'), testID: TEST.BOOKMARK_TAB },
  ].map((tab, index) => ({ ...tab, index }));

/** The query of each tab, and the variable that holds the username. */
const QUERIES: Record<UserProfileTabs, { name: string; variable: string }> = {
  [ACTIVITY]: { name: 'getActivities', variable: 'profile' },
  [BOOKMARK]: { name: 'getActivities', variable: 'bookmark_profile' },
  [PORTFOLIO]: { name: 'getProfileDashboard', variable: 'username' },
  [WATCHLIST]: { name: 'getProfileWatchlist', variable: 'username' },
};

type Asked = {
  queryName: string | undefined;
  variables: Record<string, unknown> | undefined;
  activeRoute: UserProfileTabs;
  username: string;
};

/** Whether this query loads the open tab of this profile. */
export const needRefetchQuery = ({ queryName, variables, activeRoute, username }: Asked) => {
  const { name, variable } = QUERIES[activeRoute];
  return queryName === name && variables?.[variable] === username;
};
