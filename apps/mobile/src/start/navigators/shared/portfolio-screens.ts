import { provideLinkedTexts } from '@korvane/translations';
import { identifyBy } from '../../../navigation/identify-by';
import { makeLazyScreen } from '../../../navigation/make-lazy-screen';
import { ROUTE } from '../../../navigation/route';
import type { ScreenDescription } from '../../../navigation/screen-description';

const { ANALYTICS, DIVIDENDS, PERFORMANCE, SHARE_DIVIDENDS, SHARED, SOLD_POSITIONS } =
  ROUTE.SHARED_ROUTES.DASHBOARD;

/** These screens can be opened above any tab. */
export const DASHBOARD_SHARED_SCREENS: ScreenDescription[] = [
  {
    name: ANALYTICS,
    getId: identifyBy('uuid'),
    component: makeLazyScreen(async () => {
      const { PortfolioAnalyticsScreen } = await import(
        '../../../features/portfolio/allocation/PortfolioAnalyticsScreen'
      );
      return PortfolioAnalyticsScreen;
    }),
    i18nTitleKey: 'dashboard:analytics',
  },
  {
    name: DIVIDENDS,
    getId: identifyBy('uuid'),
    component: makeLazyScreen(async () => {
      const { PortfolioDividendsScreen } = await import(
        '../../../features/portfolio/dividends/PortfolioDividendsScreen'
      );
      return PortfolioDividendsScreen;
    }),
    i18nTitleKey: 'dashboard:dividends',
  },
  {
    name: PERFORMANCE,
    getId: identifyBy('uuid'),
    component: makeLazyScreen(async () => {
      const { PortfolioPerformanceScreen } = await import(
        '../../../features/portfolio/performance/PortfolioPerformanceScreen'
      );
      return PortfolioPerformanceScreen;
    }),
    i18nTitleKey: 'dashboard:performance',
  },
  {
    name: SHARE_DIVIDENDS,
    getId: identifyBy('uuid'),
    component: makeLazyScreen(async () => {
      const { ShareDividendsScreen } = await import(
        '../../../features/portfolio/share-pictures/ShareDividendsScreen'
      );
      return ShareDividendsScreen;
    }),
    i18nTitleKey: 'dashboard:share_dividends',
  },
  {
    name: SHARED,
    getId: identifyBy('code'),
    component: makeLazyScreen(async () => {
      const { SharedPortfolioScreen } = await import(
        '../../../features/portfolio/shared/SharedPortfolioScreen'
      );
      return SharedPortfolioScreen;
    }, provideLinkedTexts),
    i18nTitleKey: 'dashboard:shared_portfolio',
  },
  {
    name: SOLD_POSITIONS,
    getId: identifyBy('uuid'),
    component: makeLazyScreen(async () => {
      const { SoldPositionsScreen } = await import(
        '../../../features/portfolio/sold/SoldPositionsScreen'
      );
      return SoldPositionsScreen;
    }),
    i18nTitleKey: 'dashboard:sold_positions',
  },
];
