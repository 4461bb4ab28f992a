import type { QueryClient } from '@korvane/query';
import { formatPercent } from '@korvane/utils';
import { getPortfolioAllTimeReturns, getTotalReturn } from './calculation/returns';
import { isAggregated, isSharedAggregated } from './record/dashboard-key';
import { getDashboardOverview } from './store/cached-overview';
import { getDashboard, type RootState } from './store/dashboard-state';

type Store = { getState(): RootState };

/** What events tell of any portfolio. */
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

/** What events about one of the person's own portfolios, or about all as one, tell of it. */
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

/** What events about a shared portfolio tell of it; who only looks at it knows it by its code. */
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
