import { UserLanding } from '@korvane/gql';
import { ROUTE } from './route';

const { MAIN } = ROUTE;

const LANDINGS: Record<string, object | undefined> = {
  [UserLanding.FEED]: { screen: MAIN.HOME.stack, params: { screen: MAIN.HOME.FEED } },
  [UserLanding.DASHBOARD]: {
    screen: MAIN.DASHBOARD.stack,
    params: { screen: MAIN.DASHBOARD.DASHBOARD },
  },
  [UserLanding.WATCHLIST]: { screen: MAIN.MARKETS.stack, params: { screen: MAIN.MARKETS.MARKETS } },
};

type Landing = [stack: string, route: { screen?: string; params?: { screen: string } }];

/** Where the application opens for this person, as `navigate` and its like take it. */
export const getUserLandingRoute = (landing?: string | null): Landing => [
  MAIN.stack,
  LANDINGS[landing ?? UserLanding.FEED] ?? {},
];
