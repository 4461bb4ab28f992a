import {
  GET_AGGREGATED_DASHBOARD_DIVIDENDS,
  GET_DASHBOARD_DIVIDENDS,
  GET_SHARED_AGGREGATED_DIVIDENDS,
} from '../documents/dividends';
import { isAggregated, isSharedAggregated } from '../record/dashboard-key';

const NOT_SUMMED: unknown[] = ['ex_date', 'growth', 'yield_amount'];

/**
 * Dividends are shown although one of these fields has failed. Without any other, or without a whole
 * dividend, the sums would be wrong.
 */
export const DIVIDENDS_CONTEXT = {
  isOptional: (path: readonly unknown[]) => NOT_SUMMED.includes(path.at(-1)),
};

/** The query for the dividends of a portfolio, and the variables that identify the portfolio. */
export const getDividendsQuery = (key: string) => {
  if (isSharedAggregated(key)) {
    return { query: GET_SHARED_AGGREGATED_DIVIDENDS, variables: { code: key } };
  }
  if (isAggregated(key)) return { query: GET_AGGREGATED_DASHBOARD_DIVIDENDS, variables: {} };
  return { query: GET_DASHBOARD_DIVIDENDS, variables: { uuid: key } };
};
