import type { QueryClient } from '@korvane/query';
import { formatPercent } from '@korvane/utils';
import { getPortfolioAllTimeReturns, getTotalReturn } from './calculation/returns';
import { isAggregated, isSharedAggregated } from './record/dashboard-key';
import { getDashboardOverview } from './store/cached-overview';
import { getDashboard, type PortfolioRootState } from './store/dashboard-state';

type Store = { getState(): PortfolioRootState };

/** Event parameters for every kind of portfolio. */
const getCommonParams = (queryClient: QueryClient, store: Store, uuid: string) => {
  const record = getDashboard(store.getState(), uuid);
  const { costs, positions, sold, taxes } = record;
  const purchasePrice = record.max_unrealized_purchase_price;
  const { relative } = getTotalReturn(
    [...positions, ...sold.total],
    getPortfolioAllTimeReturns(positions, purchasePrice),
    purchasePrice,
    { taxes, costs, dividendsReceived: record.dividends_received },
  );
  return {
    is_sample: getDashboardOverview(queryClient, uuid).is_sample,
    is_aggregated: isAggregated(uuid),
    position_count: positions.length,
    performance: formatPercent(relative, { locale: 'en' }),
  };
};

/** Event parameters for one of the user's own portfolios, or for the aggregated one. */
export const getDashboardEventParams = (queryClient: QueryClient, store: Store, uuid: string) => {
  const overview = getDashboardOverview(queryClient, uuid);
  const isKnown = Boolean(overview.uuid);
  return {
    ...getCommonParams(queryClient, store, uuid),
    uuid: isAggregated(uuid) ? '' : uuid,
    name: overview.name,
    broker: overview.broker,
    kind: isKnown ? overview.kind : '',
  };
};

/**
 * Event parameters for a shared portfolio. Viewers know it only by its code, which is also its uuid
 * then.
 */
export const getSharedDashboardEventParams = (
  queryClient: QueryClient,
  store: Store,
  uuid: string,
  code = uuid,
) => {
  const { is_covered, is_sample } = getDashboard(store.getState(), uuid);
  return {
    ...getCommonParams(queryClient, store, uuid),
    is_sample: is_sample ?? false,
    is_aggregated: isSharedAggregated(code),
    code,
    is_covered,
  };
};
