import { ROUTE } from './route';
import { replaceToMountedStack, reset } from './service';

const { MAIN } = ROUTE;

/** Where the tabs open with all portfolios. */
export const PORTFOLIO_TAB = {
  screen: MAIN.DASHBOARD.stack,
  params: { screen: MAIN.DASHBOARD.DASHBOARD },
} as const;

/** Leads to the tab with all portfolios. */
export const openPortfolioTab = () => replaceToMountedStack(MAIN.stack, PORTFOLIO_TAB);

/** The same after the first steps in the application: nothing of the way here remains to go back to. */
export const finishOnboarding = () =>
  reset({ index: 0, routes: [{ name: MAIN.stack, params: PORTFOLIO_TAB }] });
