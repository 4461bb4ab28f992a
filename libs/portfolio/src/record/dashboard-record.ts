import type {
  GetDashboardTimeSeriesQuery,
  GetSharedDashboardQuery,
  TransactionFragment,
} from '@korvane/gql';
import { TimeseriesPeriod } from '@korvane/utils';
import type { Return } from '../calculation/position';
import { ALL, OVERVIEW_LIMIT, type TransactionFilter } from '../vocabulary/transactions';
import { type DashboardOverview, defaultDashboardOverview } from './dashboard-overview';
import type { Position } from './position';

export type TimeseriesPoint = NonNullable<GetDashboardTimeSeriesQuery['timeseries']>[number];

export interface LoadedTimeseries {
  uuid: string;
  timeseries: TimeseriesPoint[];
  timespan: TimeseriesPeriod;
  currency: string;
}

/**
 * The contents of a portfolio from the API. Only a shared portfolio has a profile, that of its
 * owner.
 */
type SharedContents = NonNullable<GetSharedDashboardQuery['dashboard']>;
export type DashboardContents = Omit<SharedContents, 'profile'> & Partial<SharedContents>;

/** A split in the list of transactions. The device creates it from the splits of the position. */
export interface SplitRow {
  id: number;
  isin: string;
  transaction_type: 'SPLIT';
  instrument: TransactionFragment['instrument'];
  timestamp: string;
  ratio: number;
  security_name: string | undefined;
}

export type TransactionRow = TransactionFragment | SplitRow;

export interface TransactionsPage {
  list: TransactionRow[];
  /** How many there are on the server. */
  count: number;
  offset: number;
  limit: number;
  filter: TransactionFilter;
  search: string;
  /** Whether the last page was empty. */
  empty?: boolean;
  loading?: boolean;
  /** The last request while it has no answer. It stays here after a failure. */
  request?: Pick<TransactionsPage, 'offset' | 'limit' | 'filter' | 'search'>;
}

/** Everything that the store keeps of one portfolio. */
export interface DashboardRecord
  extends DashboardOverview,
    Omit<DashboardContents, 'is_covered_author' | 'positions'> {
  /** The selected period of the chart, and the series that is shown. */
  timespan: TimeseriesPeriod;
  timeseries: TimeseriesPoint[];
  timeseriesInitialLoading: boolean;
  timeseriesLoading: boolean;
  /** A period couldn't be loaded, and no other one has arrived since. */
  timeseriesFailed: boolean;
  /** Period and currency of the series that is shown. Another one may be loading. */
  series: { timespan: TimeseriesPeriod; currency: string } | undefined;
  /** Every series that matches the contents, also those that aren't shown. */
  periods: Partial<Record<TimeseriesPeriod, LoadedTimeseries>>;
  /** The currency of the contents. */
  currency: string | undefined;
  /** The value at the last close. `total` is the current value. */
  eod: number;
  total: number;
  threshold: number;
  positions: Position[];
  positions_by_ratio: Position[];
  sold: { total: Position[]; partial: Position[] };
  returns: Return;
  /**
   * The user who looks at the portfolio has hidden its amounts. `is_covered` means that the owner
   * has.
   */
  is_covered_by_user: boolean;
  transactions: TransactionsPage;
  /**
   * `loading`: a request for the contents is running. `loaded`: contents have arrived. `failed`:
   * the last request has failed.
   */
  loading: boolean;
  loaded: boolean;
  failed: boolean;
  /** The server doesn't have this portfolio. It may have been deleted. */
  gone: boolean;
  /** The contents are out of date. They are reloaded when the portfolio is shown. */
  outdated: boolean;
}

/**
 * Whether the contents are, or have to be, loaded again. A series alone could then include a
 * purchase that the contents lack.
 */
export const isBehind = ({ failed, loaded, loading, outdated }: DashboardRecord) =>
  loaded && (failed || loading || outdated);

export const defaultDashboard: DashboardRecord = {
  ...defaultDashboardOverview,
  timespan: TimeseriesPeriod.INTRADAY,
  timeseries: [],
  timeseriesInitialLoading: true,
  timeseriesLoading: true,
  timeseriesFailed: false,
  series: undefined,
  periods: {},
  currency: undefined,
  eod: 0,
  threshold: 0,
  total: 0,
  capital_invested: 0,
  max_unrealized_purchase_price: 0,
  costs: 0,
  taxes: 0,
  dividends_received: 0,
  interests_received: 0,
  positions: [],
  returns: { absolute: 0, relative: 0 },
  sold: { total: [], partial: [] },
  positions_by_ratio: [],
  is_covered: false,
  is_covered_by_user: false,
  transactions: { list: [], count: 0, offset: 0, limit: OVERVIEW_LIMIT, filter: ALL, search: '' },
  profile: null,
  loading: true,
  loaded: false,
  failed: false,
  gone: false,
  outdated: false,
  count_views: 0,
};

/** Names of fields that screens read. */
export const DashboardFields = {
  FAILED: 'failed',
  GONE: 'gone',
  LOADED: 'loaded',
  LOADING: 'loading',
  SOLD: 'sold',
  POSITIONS_BY_RATIO: 'positions_by_ratio',
  TRANSACTIONS: 'transactions',
  POSITIONS: 'positions',
  TAXES: 'taxes',
  COSTS: 'costs',
  DIVIDENDS_RECEIVED: 'dividends_received',
  CAPITAL_INVESTED: 'capital_invested',
  MAX_UNREALIZED_PURCHASE_PRICE: 'max_unrealized_purchase_price',
  TIMESPAN: 'timespan',
  TIMESERIES: 'timeseries',
  TOTAL: 'total',
  RETURNS: 'returns',
  IS_COVERED: 'is_covered',
  IS_COVERED_BY_USER: 'is_covered_by_user',
  PROFILE: 'profile',
  INTERESTS_RECEIVED: 'interests_received',
  TAX_ALLOWANCE: 'tax_allowance',
  TAX_ALLOWANCE_ENABLED: 'tax_allowance_enabled',
} as const;
