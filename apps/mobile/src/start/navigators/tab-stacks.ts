import { makeLazyStack } from '../../navigation/make-lazy-stack';
import { ROUTE } from '../../navigation/route';

const { HOME, SEARCH, DASHBOARD, MARKETS, MY_PROFILE } = ROUTE.MAIN;

/** What the tabs open, by the names of their routes. */
export const TAB_STACKS = {
  [HOME.stack]: makeLazyStack(async () => {
    const { FeedStack } = await import('../../features/feed/FeedStack');
    return FeedStack;
  }),
  [SEARCH.stack]: makeLazyStack(async () => {
    const { SearchStack } = await import('../../features/search/SearchStack');
    return SearchStack;
  }),
  [DASHBOARD.stack]: makeLazyStack(async () => {
    const { DashboardStack } = await import('../../features/portfolio/DashboardStack');
    return DashboardStack;
  }),
  [MARKETS.stack]: makeLazyStack(async () => {
    const { MarketsStack } = await import('../../features/markets/MarketsStack');
    return MarketsStack;
  }),
  [MY_PROFILE.stack]: makeLazyStack(async () => {
    const { MyProfileStack } = await import('../../features/profile/MyProfileStack');
    return MyProfileStack;
  }),
};
