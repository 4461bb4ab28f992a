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

/** What the API answers about the contents of a portfolio; the owner, if somebody else looks. */
type SharedContents = NonNullable<GetSharedDashboardQuery['dashboard']>;
export type DashboardContents = Omit<SharedContents, 'profile'> & Partial<SharedContents>;

/** A split among the transactions; the device makes it from what the position knows. */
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
  /** Whether the last page had none. */
  empty?: boolean;
  loading?: boolean;
  /** What was asked for and hasn't come: it is under way, or has failed. */
  request?: Pick<TransactionsPage, 'offset' | 'limit' | 'filter' | 'search'>;
}

/** All that is known of one portfolio while the application runs. */
export interface DashboardRecord
  extends DashboardOverview,
    Omit<DashboardContents, 'is_covered_author' | 'positions'> {
  /** The period that is chosen for the chart, and its series. */
  timespan: TimeseriesPeriod;
  timeseries: TimeseriesPoint[];
  timeseriesInitialLoading: boolean;
  timeseriesLoading: boolean;
  /** A period could not be loaded, and none has come since. */
  timeseriesFailed: boolean;
  /** What the series shown is of; a new one may be under way. */
  series: { timespan: TimeseriesPeriod; currency: string } | undefined;
  /** In which the contents are given. */
  currency: string | undefined;
  /** What everything was worth at the last close, and is worth now. */
  eod: number;
  total: number;
  threshold: number;
  positions: Position[];
  positions_by_ratio: Position[];
  sold: { total: Position[]; partial: Position[] };
  returns: Return;
  /** Amounts are hidden by who looks, not by the owner. */
  is_covered_by_user: boolean;
  transactions: TransactionsPage;
  /** Contents are being fetched; have come; didn't come the last time. */
  loading: boolean;
  loaded: boolean;
  failed: boolean;
  /** The server has no such portfolio, or not any more. */
  gone: boolean;
  /** The server knows better by now: it is to be asked again when somebody looks. */
  outdated: boolean;
}

export const defaultDashboard: DashboardRecord = {
  ...defaultDashboardOverview,
  timespan: TimeseriesPeriod.INTRADAY,
  timeseries: [],
  timeseriesInitialLoading: true,
  timeseriesLoading: true,
  timeseriesFailed: false,
  series: undefined,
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

/** The fields that screens read one at a time. */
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
