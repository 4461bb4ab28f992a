import { DashboardKind } from '@korvane/gql';
import { includes } from '@korvane/utils';

/**
 * The key of a portfolio is its uuid, or the code under which it was shared. A code has 10
 * characters for one portfolio, and 11 for all portfolios of a member together. This key stands for
 * all portfolios of the user together.
 */
export const AGGREGATED = 'aggregated';

export const isAggregated = (key: string) => key === AGGREGATED;
/** Check `isAggregated` first, because `AGGREGATED` has 10 characters as well. */
export const isShared = (key: string) => key.trim().length === 10;
export const isSharedAggregated = (key: string) => key.trim().length === 11;
export const isSharedDashboard = (key: string) =>
  !isAggregated(key) && (isShared(key) || isSharedAggregated(key));
export const isSharedCovered = (key: string, { is_covered }: { is_covered: boolean }) =>
  isSharedDashboard(key) && is_covered;

const CONNECTED_KINDS = [
  DashboardKind.OPEN_BANKING,
  DashboardKind.COINBASE,
  DashboardKind.BINANCE,
  DashboardKind.WALLET,
];

type Kind = { kind: string };

export const isConnectedDashboard = ({ kind }: Kind) => includes(CONNECTED_KINDS, kind);
export const isObDashboard = ({ kind }: Kind) => kind === DashboardKind.OPEN_BANKING;

const LINK = '/dashboard/';

/** How posts refer to a shared portfolio. */
export const createActivityDashboardData = <Shared extends { code: string }>({
  code,
  ...shared
}: Shared) => ({ ...shared, link: LINK + code });

export const getCodeFromLink = (link: string) => link.replace(LINK, '');
