import {
  askUntilAnswered,
  getGraphQlNativeErrorStatusCode,
  type QueryClient,
} from '@korvane/query';
import { userCurrencySelector } from '@korvane/settings';
import type { TimeseriesPeriod } from '@korvane/utils';
import { createAction, createAsyncThunk, type GetThunkAPI } from '@reduxjs/toolkit';
import { omit } from 'es-toolkit/object';
import { type DashboardAnswer, getDashboardQuery } from '../fetching/dashboard-query';
import { FRESH_FOR_STORE } from '../fetching/fresh';
import { takeAnswer } from '../fetching/take-answer';
import { fetchTimeseries } from '../fetching/timeseries-query';
import {
  type DashboardRecord,
  defaultDashboard,
  type LoadedTimeseries,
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
  type PortfolioRootState,
} from './dashboard-state';
import { createRequestId, isNewest } from './requests';

interface Key {
  uuid: string;
}

export const select = createAction<string | undefined>(`${KEY}/select`);
/** Changes some fields of a portfolio's record. */
export const setPortfolio = createAction<Key & Partial<DashboardRecord>>(`${KEY}/setPortfolio`);
/**
 * Notes that a portfolio may have changed: `outdated` is false if it's being reloaded. The answers
 * to earlier requests are ignored, because they wouldn't match those to later ones.
 */
export const setOutdated = createAction(
  `${KEY}/setOutdated`,
  (payload: Key & { outdated: boolean }) => ({
    payload,
    meta: { arg: payload, requestId: createRequestId() },
  }),
);
/** Resets the record of a shared portfolio. */
export const setSharedDashboard = createAction<string>(`${KEY}/setSharedDashboard`);
/** Hides amounts, or shows them again. */
export const setCoveredByUser = createAction<Key & { value: boolean }>(`${KEY}/setCoveredByUser`);

interface ThunkConfig {
  state: PortfolioRootState;
  extra: Extra;
}

const OPTIONS = { idGenerator: createRequestId };

interface Terms {
  queryClient: QueryClient;
  currency: string;
}

interface Api {
  extra: Extra;
  getState: () => PortfolioRootState;
}

const getTerms = ({ extra, getState }: Api): Terms => {
  const queryClient = extra.getQueryClient();
  const currency = getDisplayCurrency(getState()) || userCurrencySelector(queryClient);
  return { queryClient, currency };
};

/**
 * Sends a request. Rejects if the currency was changed meanwhile, because the answer is in the old
 * one.
 */
const load = async <Result>(
  api: Api,
  fetch: (terms: Terms) => Promise<Result>,
): Promise<Result> => {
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

/** Clears the contents and the series of a record, but nothing that the user has chosen. */
export const NO_CONTENTS: Partial<DashboardRecord> = omit(defaultDashboard, [
  'is_covered_by_user',
  'timeseriesFailed',
  'timeseriesInitialLoading',
  'timeseriesLoading',
  'timespan',
  'transactions',
]);

/**
 * Clears the contents and the series if they are in another currency than the one to load.
 * Otherwise the old amounts would be shown in the new currency until the answers arrive.
 */
export const forgetOtherCurrency =
  (uuid: string) =>
  (dispatch: Dispatch, getState: Api['getState'], extra: Extra): void => {
    const { currency, series, timeseries } = getDashboard(getState(), uuid);
    const wanted = getTerms({ extra, getState }).currency;
    if (!currency || currency === wanted) return;
    const kept = series?.currency === wanted ? { series, timeseries } : {};
    dispatch(setPortfolio({ ...NO_CONTENTS, ...kept, uuid }));
  };

type ContentsConfig = ThunkConfig & { rejectValue: { isGone: boolean } };

const fetchContents = async (
  uuid: string,
  { queryClient, currency }: Terms,
  { rejectWithValue }: Pick<GetThunkAPI<ContentsConfig>, 'rejectWithValue'>,
): Promise<LoadedContents> => {
  const { query, variables } = getDashboardQuery(uuid, queryClient, currency);
  const options = { ...FRESH_FOR_STORE, variables, errorPolicy: 'all' } as const;
  const { data, error } = await queryClient.query(query, options);
  const contents = takeAnswer(data, { uuid, currency }, queryClient);
  if (contents) return contents;
  throw rejectWithValue({ isGone: getGraphQlNativeErrorStatusCode(error) === 404 });
};

export const getBaseDashboard = createAsyncThunk<LoadedContents, Key, ContentsConfig>(
  `${KEY}/get`,
  ({ uuid }, api) => {
    api.dispatch(forgetOtherCurrency(uuid));
    return load(api, (terms) => fetchContents(uuid, terms, api));
  },
  OPTIONS,
);

interface PeriodRequest extends Key {
  period: TimeseriesPeriod;
}

const fetchPeriod = async (
  { uuid, period }: PeriodRequest,
  { queryClient, currency }: Terms,
): Promise<LoadedTimeseries> => {
  const timeseries = await fetchTimeseries(uuid, period, queryClient, currency);
  return { timeseries, uuid, timespan: period, currency };
};

/**
 * Loads the contents and the selected series, and stores both at once, because a purchase that only
 * one of them includes would look like a gain or a loss. If the contents fail, neither is stored.
 */
export const renewDashboard = createAsyncThunk<
  LoadedContents & { series?: LoadedTimeseries },
  Key,
  ContentsConfig
>(
  `${KEY}/renew`,
  ({ uuid }, api) => {
    const period = getDashboard(api.getState(), uuid).timespan;
    return load(api, async (terms) => {
      const [contents, series] = await Promise.all([
        fetchContents(uuid, terms, api),
        fetchPeriod({ uuid, period }, terms).catch(() => undefined),
      ]);
      return { ...contents, series };
    });
  },
  OPTIONS,
);

/** All retries together take about eight seconds. After that, the chart offers another period. */
const MAX_RETRIES = 6;

/** Loads the period that is shown from the server, and tries again if that fails. */
export const getTimeseries = createAsyncThunk<LoadedTimeseries, Key, ThunkConfig>(
  `${KEY}/timeseries`,
  ({ uuid }, api) => {
    const { getState, requestId } = api;
    const { currency } = getTerms(api);
    const period = getDashboard(getState(), uuid).timespan;
    const ask = () => load(api, (terms) => fetchPeriod({ uuid, period }, terms));
    return askUntilAnswered(ask, {
      isWanted: () =>
        !getDashboard(getState(), uuid).failed &&
        getTerms(api).currency === currency &&
        isNewest(getState()[KEY].requests, 'timeseries', { meta: { arg: { uuid }, requestId } }),
      limit: MAX_RETRIES,
    });
  },
  OPTIONS,
);

/** The same series as before, with the newest values. */
export const timeseriesRenewed = createAction(
  `${KEY}/timeseriesRenewed`,
  (payload: LoadedTimeseries) => ({
    payload,
    meta: { arg: { uuid: payload.uuid }, requestId: createRequestId() },
  }),
);

/** Loads a period, so that the chart can switch to it at once. */
export const prefetchPeriod = createAsyncThunk<LoadedTimeseries, PeriodRequest, ThunkConfig>(
  `${KEY}/prefetch-timeseries-period`,
  (request, api) => load(api, (terms) => fetchPeriod(request, terms)),
  OPTIONS,
);

export type TimeseriesFetchPolicy = 'cache-first' | 'network-only';

interface PeriodSwitch extends PeriodRequest {
  /** Called when the series was loaded. It is only shown if this gives true. */
  confirm?: () => Promise<boolean>;
  fetchPolicy?: TimeseriesFetchPolicy;
}

/** Shows another period, which is only loaded if it isn't known yet. */
export const switchPeriod = createAsyncThunk<LoadedTimeseries, PeriodSwitch, ThunkConfig>(
  `${KEY}/switch-timeseries-period`,
  ({ confirm, fetchPolicy = 'cache-first', ...request }, api) =>
    load(api, async (terms) => {
      const known = getDashboard(api.getState(), request.uuid).periods[request.period];
      if (fetchPolicy === 'cache-first' && known?.currency === terms.currency) return known;
      const series = await fetchPeriod(request, terms);
      if (confirm && !(await confirm())) throw new Error('The portfolio has changed.');
      return series;
    }),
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
