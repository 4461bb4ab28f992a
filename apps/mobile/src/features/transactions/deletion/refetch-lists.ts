import {
  GET_AGGREGATED_DASHBOARD_TRANSACTIONS,
  GET_DASHBOARD_TRANSACTIONS,
  GET_PORTFOLIO_PERFORMANCE,
} from '@korvane/portfolio';
import type { QueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';

const CHANGED = [
  GET_DASHBOARD_TRANSACTIONS,
  GET_AGGREGATED_DASHBOARD_TRANSACTIONS,
  GET_PORTFOLIO_PERFORMANCE,
];

/** After a deletion, which has succeeded whatever becomes of this. */
export const refetchLists = (queryClient: QueryClient) =>
  void queryClient.refetchQueries(CHANGED).catch(Logger.error);
