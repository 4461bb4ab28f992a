import { provideLinkedTexts } from '@korvane/translations';
import { FeedPage } from '../../features/feed/feed-page';
import { PortfolioPage } from '../../features/portfolio/portfolio-page';
import { isOpenedByLink } from '../../navigation/browser';
import { makeLazyScreen } from '../../navigation/make-lazy-screen';
import { ROUTE } from '../../navigation/route';

const { HOME, SEARCH, DASHBOARD, MARKETS, MY_PROFILE } = ROUTE.MAIN;

/** After a link, the tab's own page isn't needed at first. */
const fetchPage = (page: typeof FeedPage) => !isOpenedByLink && page.prefetch();

/** The stack of each tab, by the name of its route. */
export const TAB_STACKS = {
  [HOME.stack]: makeLazyScreen(async () => {
    const [{ FeedStack }] = await Promise.all([
      import('../../features/feed/FeedStack'),
      fetchPage(FeedPage),
    ]);
    return FeedStack;
  }, provideLinkedTexts),
  [SEARCH.stack]: makeLazyScreen(async () => {
    const { SearchStack } = await import('../../features/search/SearchStack');
    return SearchStack;
  }),
  [DASHBOARD.stack]: makeLazyScreen(async () => {
    const [{ DashboardStack }] = await Promise.all([
      import('../../features/portfolio/DashboardStack'),
      fetchPage(PortfolioPage),
    ]);
    return DashboardStack;
  }, provideLinkedTexts),
  [MARKETS.stack]: makeLazyScreen(async () => {
    const { MarketsStack } = await import('../../features/markets/MarketsStack');
    return MarketsStack;
  }),
  [MY_PROFILE.stack]: makeLazyScreen(async () => {
    const { MyProfileStack } = await import('../../features/profile/MyProfileStack');
    return MyProfileStack;
  }),
};
