import { ROUTE } from './route';
import { follow, replaceToMountedStack, reset } from './service';

const { MAIN } = ROUTE;

/** The parameters of the main stack that open the tab with all portfolios. */
export const PORTFOLIO_TAB = {
  screen: MAIN.DASHBOARD.stack,
  params: { screen: MAIN.DASHBOARD.DASHBOARD },
} as const;

export const openPortfolioTab = () => replaceToMountedStack(MAIN.stack, PORTFOLIO_TAB);

/** The same for a pressed message, which may appear above a form with unsaved input. */
export const followToPortfolioTab = () => follow([MAIN.stack, PORTFOLIO_TAB]);

/** Opens the same tab after the onboarding, with no way back to that. */
export const finishOnboarding = () =>
  reset({ index: 0, routes: [{ name: MAIN.stack, params: PORTFOLIO_TAB }] });
