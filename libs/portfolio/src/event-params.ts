import type { QueryClient } from '@korvane/query';
import { formatPercent } from '@korvane/utils';
import { getPortfolioAllTimeReturns, getTotalReturn } from './calculation/returns';
import { isAggregated } from './record/dashboard-key';
import { getDashboardOverview } from './store/cached-overview';
import { getDashboard, type RootState } from './store/dashboard-state';

/** What events about one of the person's own portfolios, or about all as one, tell of it. */
export const getDashboardEventParams = (
  queryClient: QueryClient,
  store: { getState(): RootState },
  uuid: string,
) => {
  const overview = getDashboardOverview(queryClient, uuid);
  const record = getDashboard(store.getState(), uuid);
  const { costs, positions, sold, taxes } = record;
  const purchasePrice = record.max_unrealized_purchase_price;
  const { relative } = getTotalReturn(
    [...positions, ...sold.total],
    getPortfolioAllTimeReturns(positions, purchasePrice),
    purchasePrice,
    { taxes, costs, dividendsReceived: record.dividends_received },
  );
  const isKnown = Boolean(overview.uuid);
  return {
    is_sample: overview.is_sample,
    is_aggregated: isAggregated(uuid),
    position_count: positions.length,
    performance: formatPercent(relative, { locale: 'en' }),
    uuid: isAggregated(uuid) ? '' : uuid,
    name: overview.name,
    broker: overview.broker,
    kind: isKnown ? overview.kind : '',
  };
};
