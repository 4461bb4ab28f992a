import { DashboardScreen } from '../features/dashboard/DashboardScreen';
import { makeScreen } from '../navigation/make-screen';
import { makeStack } from '../navigation/make-stack';
import { NativeStack } from '../navigation/NativeStack';
import { ROUTE } from '../navigation/route';
import type { ScreenDescription } from '../navigation/screen-description';
import { SHARED_SCREENS } from '../navigation/shared-screens';
import { placeholdersFor } from './PlaceholderScreen';

const { HOME, SEARCH, DASHBOARD, MARKETS, MY_PROFILE } = ROUTE.MAIN;

const options = { headerShown: false };
const dashboard = makeScreen(DashboardScreen, { safeAreaProps: { skip: true } });

const SCREENS: Record<string, ScreenDescription[]> = {
  [HOME.stack]: placeholdersFor(HOME, 'navigation:home'),
  [SEARCH.stack]: placeholdersFor(SEARCH, 'navigation:search'),
  [DASHBOARD.stack]: [
    { name: DASHBOARD.DASHBOARD, component: dashboard },
    ...placeholdersFor({ TRANSACTIONS: DASHBOARD.TRANSACTIONS }, 'transactions:transactions'),
  ],
  [MARKETS.stack]: placeholdersFor(MARKETS, 'navigation:markets'),
  [MY_PROFILE.stack]: placeholdersFor(MY_PROFILE, 'navigation:profile'),
};

/** Stands in each tab until the tab has a stack of its own. */
export const TabStack = makeStack(function Tab({ route }: { route: { name: string } }) {
  const own = SCREENS[route.name]?.map((screen, index) =>
    index ? screen : { ...screen, options },
  );
  return <NativeStack screens={[...(own ?? []), ...SHARED_SCREENS]} />;
});
