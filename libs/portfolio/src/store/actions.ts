import type { QueryClient } from '@korvane/query';
import { userCurrencySelector } from '@korvane/settings';
import type { TimeseriesPeriod } from '@korvane/utils';
import { createAction, createAsyncThunk } from '@reduxjs/toolkit';
import { type DashboardAnswer, getDashboardQuery } from '../fetching/dashboard-query';
import { FRESH } from '../fetching/fresh';
import { fetchTimeseries, type TimeseriesFetchPolicy } from '../fetching/timeseries-query';
import type { DashboardRecord, TimeseriesPoint } from '../record/dashboard-record';
import {
  fetchTransactions,
  type TransactionsFetchResult,
  type TransactionsRequest,
} from '../transactions/fetch-transactions';
import {
  type Extra,
  getDashboard,
  getDisplayCurrency,
  DASHBOARD_REDUCER_KEY as KEY,
  type RootState,
} from './dashboard-state';
import { createRequestId } from './requests';

interface Key {
  uuid: string;
}

export const select = createAction<string | undefined>(`${KEY}/select`);
/** Lays some fields over what is known of a portfolio. */
export const setPortfolio = createAction<Key & Partial<DashboardRecord>>(`${KEY}/setPortfolio`);
/** Forgets what an earlier visit left of a shared portfolio. */
export const setSharedDashboard = createAction<string>(`${KEY}/setSharedDashboard`);
/** Hides amounts, or shows them again. */
export const setCoveredByUser = createAction<Key & { value: boolean }>(`${KEY}/setCoveredByUser`);

interface ThunkConfig {
  state: RootState;
  extra: Extra;
}

const OPTIONS = { idGenerator: createRequestId };

interface Terms {
  queryClient: QueryClient;
  currency: string;
}

const getTerms = ({ extra, getState }: { extra: Extra; getState: () => RootState }): Terms => {
  const queryClient = extra.getQueryClient();
  const currency = getDisplayCurrency(getState()) || userCurrencySelector(queryClient);
  return { queryClient, currency };
};

/** Amounts in a currency that was given up meanwhile are no answer any more. */
const load = async <Result>(
  api: Parameters<typeof getTerms>[0],
  fetch: (terms: Terms) => Promise<Result>,
) => {
  const terms = getTerms(api);
  const result = await fetch(terms);
  if (getTerms(api).currency !== terms.currency) throw new Error('The currency has changed.');
  return result;
};

export interface LoadedContents extends Key {
  dashboard: NonNullable<DashboardAnswer['dashboard']>;
  intraday: NonNullable<DashboardAnswer['intraday']>;
  currency: string;
}

/** Whole contents, or nothing: one half of an answer says nothing true about today. */
export const toContents = (
  answer: Partial<DashboardAnswer> | null | undefined,
  where: Key & { currency: string },
): LoadedContents | undefined => {
  const { dashboard, intraday } = answer ?? {};
  return dashboard && intraday ? { ...where, dashboard, intraday } : undefined;
};

export const getBaseDashboard = createAsyncThunk<
  LoadedContents,
  Key,
  ThunkConfig & { rejectValue: string }
>(
  `${KEY}/get`,
  async ({ uuid }, api) => {
    const contents = await load(api, async ({ queryClient, currency }) => {
      const { query, variables } = getDashboardQuery(uuid, queryClient, currency);
      const options = { ...FRESH, variables, errorPolicy: 'all' } as const;
      const { data } = await queryClient.query(query, options);
      return toContents(data, { uuid, currency });
    });
    return contents ?? api.rejectWithValue(uuid);
  },
  OPTIONS,
);

/** The steps of the same load, for whoever watches a portfolio's contents. */
const createStep = <Payload extends Key>(name: string) =>
  createAction(`${KEY}/getBaseDashboard${name}`, (payload: Payload) => ({
    payload,
    meta: { arg: { uuid: payload.uuid }, requestId: createRequestId() },
  }));

export const getBaseDashboardPending = createStep<Key>('Pending');
export const getBaseDashboardRejected = createStep<Key>('Rejected');
export const getBaseDashboardFulfilled = createStep<LoadedContents>('Fulfilled');

interface LoadedTimeseries extends Key {
  timeseries: TimeseriesPoint[];
  timespan: TimeseriesPeriod;
  currency: string;
}

interface PeriodSwitch extends Key {
  period: TimeseriesPeriod;
  fetchPolicy?: TimeseriesFetchPolicy;
}

const loadPeriod = (
  api: Parameters<typeof getTerms>[0],
  { uuid, period, fetchPolicy }: PeriodSwitch,
): Promise<LoadedTimeseries> =>
  load(api, async ({ queryClient, currency }) => {
    const timeseries = await fetchTimeseries(uuid, period, queryClient, currency, fetchPolicy);
    return { timeseries, uuid, timespan: period, currency };
  });

/** Asks anew for the period that is shown. */
export const getTimeseries = createAsyncThunk<LoadedTimeseries, Key, ThunkConfig>(
  `${KEY}/timeseries`,
  ({ uuid }, api) => loadPeriod(api, { uuid, period: getDashboard(api.getState(), uuid).timespan }),
  OPTIONS,
);

/** Shows another period, from the cache if it is there. */
export const switchPeriod = createAsyncThunk<LoadedTimeseries, PeriodSwitch, ThunkConfig>(
  `${KEY}/switch-timeseries-period`,
  ({ fetchPolicy = 'cache-first', ...request }, api) =>
    loadPeriod(api, { fetchPolicy, ...request }),
  OPTIONS,
);

export const getTransactions = createAsyncThunk<
  TransactionsFetchResult,
  TransactionsRequest,
  ThunkConfig
>(
  `${KEY}/transactions`,
  (request, { extra, getState }) => {
    const { positions, sold, transactions } = getDashboard(getState(), request.uuid);
    return fetchTransactions(request, {
      transactions: transactions.request ?? transactions,
      positions: [...positions, ...sold.total],
      queryClient: extra.getQueryClient(),
    });
  },
  OPTIONS,
);
