import { getKPIS } from './kpis';
import {
  ALL_TYPES,
  type DashboardDividendsOptions,
  useDashboardDividends,
} from './use-dashboard-dividends';

type Options = DashboardDividendsOptions & {
  portfolioValue: number;
  /** The purchase price of the open positions. */
  unrealized: number;
};

/** The key figures of a portfolio's dividends. */
export const useDashboardDividendsKpis = ({
  fetchPolicy = 'cache-first',
  portfolioValue,
  unrealized,
  ...choice
}: Options) => {
  const { dividends } = useDashboardDividends({ type: ALL_TYPES, ...choice, fetchPolicy });
  return getKPIS({ dividends, portfolioCost: unrealized, portfolioTotal: portfolioValue });
};
