/*
 * Combines the two screens of the portfolio tab with the shared ones, translates their titles and
 * passes them to one native stack.
 */
import { makeLazyScreen } from '../../navigation/make-lazy-screen';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { SHARED_SCREENS } from '../../navigation/shared-screens';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { PortfolioPage } from './portfolio-page';

const { DASHBOARD, TRANSACTIONS } = ROUTE.MAIN.DASHBOARD;

const OWN_SCREENS: ScreenDescription[] = [
  { name: DASHBOARD, component: PortfolioPage, options: { headerShown: false } },
  {
    name: TRANSACTIONS,
    component: makeLazyScreen(async () => {
      // The import sits inside the function, so the module with the transactions is loaded only
      // when `makeLazyScreen` calls it, whereas `PortfolioPage` is loaded together with the stack.
      const { PortfolioTransactionsScreen } = await import(
        './transactions/PortfolioTransactionsScreen'
      );
      return PortfolioTransactionsScreen;
    }),
    i18nTitleKey: 'transactions:transactions',
  },
];

/** The stack of the portfolio tab. */
export const DashboardStack = () => (
  <NativeStack screens={useScreensTranslatedTitle([...OWN_SCREENS, ...SHARED_SCREENS])} />
);
