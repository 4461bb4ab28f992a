import { UserLanding } from '@korvane/gql';
import { ROUTE } from './route';
import type { ParamsOf } from './route-params';

const { MAIN } = ROUTE;

type Landing = ParamsOf<typeof MAIN.stack>;

const LANDINGS: Record<string, Landing | undefined> = {
  [UserLanding.FEED]: { screen: MAIN.HOME.stack, params: { screen: MAIN.HOME.FEED } },
  [UserLanding.DASHBOARD]: {
    screen: MAIN.DASHBOARD.stack,
    params: { screen: MAIN.DASHBOARD.DASHBOARD },
  },
  [UserLanding.WATCHLIST]: { screen: MAIN.MARKETS.stack, params: { screen: MAIN.MARKETS.MARKETS } },
};

/** The first screen that the user has chosen, as arguments for `navigate`. */
export const getUserLandingRoute = (
  landing?: string | null,
): [stack: typeof MAIN.stack, tab: Landing] => [
  MAIN.stack,
  LANDINGS[landing ?? UserLanding.FEED] ?? {},
];
