import type { PortfolioPerformanceInterval } from '@korvane/gql';
import type { QueryClient } from '@korvane/query';
import { GET_PORTFOLIO_PERFORMANCE } from '../documents/performance';
import { isAggregated, isSharedAggregated } from '../record/dashboard-key';

export interface PerformanceRequest {
  /** The uuid of a portfolio, or its share code. */
  uuid: string;
  currency: string;
  /** Without it, there is one point for each day. */
  interval?: PortfolioPerformanceInterval;
}

export const getPerformanceVariables = ({ uuid, currency, interval }: PerformanceRequest) => ({
  currency,
  interval,
  uuid: isAggregated(uuid) ? undefined : uuid,
  shared_aggregated: isSharedAggregated(uuid),
});

export const fetchPerformance = (queryClient: QueryClient, request: PerformanceRequest) =>
  queryClient.query(GET_PORTFOLIO_PERFORMANCE, { variables: getPerformanceVariables(request) });
