import { ROUTE } from './route';
import { navigate } from './service';

const { MAIN } = ROUTE;

/** Leads to the tab with all portfolios. */
export const openPortfolios = () =>
  navigate(MAIN.stack, {
    screen: MAIN.DASHBOARD.stack,
    params: { screen: MAIN.DASHBOARD.DASHBOARD },
  });
