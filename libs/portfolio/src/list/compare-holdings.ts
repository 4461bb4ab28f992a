import { PortfolioPerformanceInterval } from '@korvane/gql';
import { is } from '@korvane/instruments';
import type { QueryClient } from '@korvane/query';
import { isNotNullish } from '@korvane/utils';
import { sortBy } from 'es-toolkit/array';
import { omit, pick } from 'es-toolkit/object';
import { isEqualWith } from 'es-toolkit/predicate';
import { GET_PORTFOLIO_PERFORMANCE } from '../documents/performance';
import { getDashboardQuery } from '../fetching/dashboard-query';
import { FRESH_FOR_STORE } from '../fetching/fresh';
import { getPerformanceVariables } from '../performance/fetch-performance';
import type { PerformanceData } from '../performance/performance-tree';
import type { DashboardContents, DashboardRecord } from '../record/dashboard-record';
import type { Position } from '../record/position';

interface Shown {
  queryClient: QueryClient;
  currency: string;
  /** The record of the portfolio. */
  record: DashboardRecord;
}

/**
 * Whether the server still has the holdings of a record. A correction may leave the totals as they
 * are, for instance if the right amount was entered for the wrong share, so positions are compared.
 */
export const hasSameContents = async (uuid: string, { queryClient, currency, record }: Shown) => {
  const { query, variables } = getDashboardQuery(uuid, queryClient, currency);
  const options = { ...FRESH_FOR_STORE, variables, errorPolicy: 'all' } as const;
  const { data } = await queryClient.query(query, options);
  if (!data?.dashboard) throw new Error('The portfolio has no contents.');
  const positions = [...record.positions, ...record.sold.total];
  return isAlike(
    getHoldings(data.dashboard, currency),
    getHoldings({ ...record, positions }, currency),
  );
};

/**
 * Whether the past of a portfolio is still the one that its page shows. It changes with the date of
 * a purchase, which the contents don't include. True if the page shows none.
 */
export const hasSamePast = async (
  uuid: string,
  { queryClient, currency }: Omit<Shown, 'record'>,
) => {
  const interval = PortfolioPerformanceInterval.MONTH;
  const variables = getPerformanceVariables({ uuid, currency, interval });
  const shown = queryClient.readQuery({ query: GET_PORTFOLIO_PERFORMANCE, variables });
  if (!shown?.performance) return true;
  const options = { ...FRESH_FOR_STORE, variables };
  const { data } = await queryClient.query(GET_PORTFOLIO_PERFORMANCE, options);
  return !data?.performance || isAlike(getPast(data.performance), getPast(shown.performance));
};

const TOTALS = ['costs', 'dividends_received', 'interests_received', 'taxes'] as const;
const FIELDS = [
  'closed',
  'isin',
  'opened',
  'realized_gain_purchase_price',
  'realized_gain_selling_price',
  'trades',
  'units',
  'unrealized_gain_purchase_price',
] as const;

type Held = Pick<
  Position,
  (typeof FIELDS)[number] | 'instrument' | 'lastValue' | 'original_currency'
>;
type Holdings = Pick<DashboardContents, (typeof TOTALS)[number]> & { positions: readonly Held[] };

/** The fields that transactions change, and prices and exchange rates don't. */
const getHoldings = ({ positions, ...totals }: Holdings, currency: string) => ({
  ...pick(totals, TOTALS),
  positions: sortBy(positions.filter(isNotNullish), ['isin']).map((position) => ({
    ...pick(position, FIELDS),
    // The owner enters the value of what has no market.
    ownPrice:
      position.original_currency === currency &&
      is.custom(position.instrument?.category) &&
      position.lastValue?.value,
  })),
});

/** The performance without what today's prices change. */
const getPast = ({ real_time: today, timeseries }: PerformanceData) => {
  const newest = timeseries.at(-1);
  return {
    today: today && omit(today, ['twr']),
    before: timeseries.slice(0, -1),
    newest: newest && {
      ...omit(newest, ['price_gains', 'relative_return']),
      untilToday: (1 + newest.relative_return) / (1 + (today?.twr ?? 0)),
    },
  };
};

/** Compares without differences that only come from calculating. */
const isAlike = (one: unknown, other: unknown) =>
  isEqualWith(one, other, (first, second) =>
    typeof first === 'number' && typeof second === 'number'
      ? Object.is(first, second) ||
        Math.abs(first - second) <= PRECISION * Math.max(1, Math.abs(first))
      : undefined,
  );

const PRECISION = 1e-6;
