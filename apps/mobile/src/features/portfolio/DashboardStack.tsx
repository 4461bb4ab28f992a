import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { SHARED_SCREENS } from '../../navigation/shared-screens';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { PortfolioTransactionsScreen } from '../transactions/list/PortfolioTransactionsScreen';
import { PortfolioScreen } from './PortfolioScreen';

const { DASHBOARD, TRANSACTIONS } = ROUTE.MAIN.DASHBOARD;

const OWN_SCREENS: ScreenDescription[] = [
  { name: DASHBOARD, component: PortfolioScreen, options: { headerShown: false } },
  {
    name: TRANSACTIONS,
    component: PortfolioTransactionsScreen,
    i18nTitleKey: 'transactions:transactions',
  },
];

/** The tab that shows what the person owns. */
export const DashboardStack = () => (
  <NativeStack screens={useScreensTranslatedTitle([...OWN_SCREENS, ...SHARED_SCREENS])} />
);
