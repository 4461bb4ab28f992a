import {
  askUntilAnswered,
  getGraphQlNativeErrorStatusCode,
  type QueryClient,
} from '@korvane/query';
import { userCurrencySelector } from '@korvane/settings';
import type { TimeseriesPeriod } from '@korvane/utils';
import { createAction, createAsyncThunk } from '@reduxjs/toolkit';
import { omit } from 'es-toolkit/object';
import { type DashboardAnswer, getDashboardQuery } from '../fetching/dashboard-query';
import { FRESH_FOR_STORE } from '../fetching/fresh';
import { takeAnswer } from '../fetching/take-answer';
import { fetchTimeseries, type TimeseriesFetchPolicy } from '../fetching/timeseries-query';
import {
  type DashboardRecord,
  defaultDashboard,
  type TimeseriesPoint,
} from '../record/dashboard-record';
import {
  fetchTransactions,
  type TransactionsFetchResult,
  type TransactionsRequest,
} from '../transactions/fetch-transactions';
import {
  type Dispatch,
  type Extra,
  getDashboard,
  getDisplayCurrency,
  DASHBOARD_REDUCER_KEY as KEY,
  type RootState,
} from './dashboard-state';
import { createRequestId, isNewest } from './requests';

interface Key {
  uuid: string;
}

/**
 * Lets the parts of a renewal be shown together: each says whether it has come, and learns when the
 * other one is done whether both have.
 */
export type Meeting = (isThere: boolean) => Promise<boolean>;

interface PartOfRenewal extends Key {
  meet?: Meeting;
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
  meet: Meeting = async () => true,
) => {
  const terms = getTerms(api);
  const result = await fetch(terms).catch(async (error) => {
    await meet(false);
    throw error;
  });
  const isComplete = await meet(result !== undefined);
  if (getTerms(api).currency !== terms.currency) throw new Error('The currency has changed.');
  return { result, isComplete };
};

export interface LoadedContents extends Key {
  dashboard: NonNullable<DashboardAnswer['dashboard']>;
  intraday: NonNullable<DashboardAnswer['intraday']>;
  currency: string;
  /** The series that is there is older, and knows nothing of what was paid in or out since. */
  isSeriesOutdated?: boolean;
}

/** What a record knows of its own currency, or of none. */
const BESIDE_CONTENTS: (keyof DashboardRecord)[] = [
  'is_covered_by_user',
  'series',
  'timeseries',
  'timeseriesFailed',
  'timeseriesInitialLoading',
  'timeseriesLoading',
  'timespan',
  'transactions',
];

/** Until the new amounts come, or if they never do, the old ones would pass for them. */
const forgetOtherCurrency = (
  uuid: string,
  api: Parameters<typeof getTerms>[0] & { dispatch: Dispatch },
) => {
  const { currency } = getDashboard(api.getState(), uuid);
  if (!currency || currency === getTerms(api).currency) return;
  api.dispatch(setPortfolio({ ...omit(defaultDashboard, BESIDE_CONTENTS), uuid }));
};

export const getBaseDashboard = createAsyncThunk<
  LoadedContents,
  PartOfRenewal,
  ThunkConfig & { rejectValue: { isGone: boolean } }
>(
  `${KEY}/get`,
  async ({ uuid, meet }, api) => {
    forgetOtherCurrency(uuid, api);
    let isGone = false;
    const fetchContents = async ({ queryClient, currency }: Terms) => {
      const { query, variables } = getDashboardQuery(uuid, queryClient, currency);
      const options = { ...FRESH_FOR_STORE, variables, errorPolicy: 'all' } as const;
      const { data, error } = await queryClient.query(query, options);
      isGone = getGraphQlNativeErrorStatusCode(error) === 404;
      return takeAnswer(data, { uuid, currency }, queryClient);
    };
    const { result, isComplete } = await load(api, fetchContents, meet);
    return result ? { ...result, isSeriesOutdated: !isComplete } : api.rejectWithValue({ isGone });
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

interface PeriodSwitch extends PartOfRenewal {
  period: TimeseriesPeriod;
  fetchPolicy?: TimeseriesFetchPolicy;
}

const loadPeriod = async (
  api: Parameters<typeof getTerms>[0],
  { uuid, period, fetchPolicy, meet }: PeriodSwitch,
): Promise<LoadedTimeseries> => {
  const fetchPeriod = async ({ queryClient, currency }: Terms) => {
    const timeseries = await fetchTimeseries(uuid, period, queryClient, currency, fetchPolicy);
    return { timeseries, uuid, timespan: period, currency };
  };
  const { result, isComplete } = await load(api, fetchPeriod, meet);
  if (!isComplete) throw new Error('The contents that it belongs to have not come.');
  return result;
};

/** About eight seconds; then another period is better than none. */
const MOST_TRIES = 6;

/** Asks anew for the period that is shown. */
export const getTimeseries = createAsyncThunk<LoadedTimeseries, PartOfRenewal, ThunkConfig>(
  `${KEY}/timeseries`,
  ({ uuid, meet }, api) => {
    const { getState, requestId } = api;
    const { currency } = getTerms(api);
    const period = getDashboard(getState(), uuid).timespan;
    // The contents wait for the first try alone; without them, no other one is wanted.
    const ask = (count: number) =>
      loadPeriod(api, { uuid, period, meet: count === 0 ? meet : undefined });
    return askUntilAnswered(ask, {
      isWanted: () =>
        !getDashboard(getState(), uuid).failed &&
        getTerms(api).currency === currency &&
        isNewest(getState()[KEY].requests, 'timeseries', { meta: { arg: { uuid }, requestId } }),
      limit: MOST_TRIES,
    });
  },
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
