/*
 * Keeps one record per portfolio and changes it when actions or the answers to requests arrive.
 * Except for prefetched periods, a request that is sent gets its id noted by `begin`; when it
 * ends, `isNewest`, `isCurrent` or `accept` compares that id with `state.requests`, and an answer
 * that is out of date changes nothing. What passes is turned into fields, by `takeSeries` or
 * `takeContents` for series and contents, and stored with `merge`. Contents, series and
 * transactions have separate notes, so that they can overtake each other.
 */
import { loginActionCreator, logoutActionCreator } from '@korvane/auth';
import {
  type ActionReducerMapBuilder,
  createSlice,
  isAnyOf,
  original,
  type SliceCaseReducers,
  type ValidateSliceCaseReducers,
} from '@reduxjs/toolkit';
import { pick } from 'es-toolkit/object';
import { Portfolio } from '../calculation/portfolio';
import { getShownRows } from '../chart/adjusted-timeseries';
import { AGGREGATED, isSharedDashboard } from '../record/dashboard-key';
import {
  type DashboardRecord,
  defaultDashboard,
  isBehind,
  type LoadedTimeseries,
} from '../record/dashboard-record';
import { handleTransactionsResponse } from '../transactions/fetch-transactions';
import {
  getBaseDashboard,
  getTimeseries,
  getTransactions,
  prefetchPeriod,
  renewDashboard,
  select,
  setCoveredByUser,
  setOutdated,
  setPortfolio,
  setSharedDashboard,
  switchPeriod,
  timeseriesRenewed,
} from './actions';
import { DASHBOARD_REDUCER_KEY, type DashboardState } from './dashboard-state';
import { accept, begin, ignoreEarlier, isCurrent, isNewest } from './requests';
import { takeContents } from './take-contents';

/** Reads the original state, because reading the draft would create a proxy for every position. */
const read = (state: DashboardState, uuid: string): DashboardRecord =>
  original(state)?.dashboards[uuid] ?? defaultDashboard;

/** Freezes the record, so that Immer doesn't search every position for drafts. */
const merge = (state: DashboardState, uuid: string, fields: Partial<DashboardRecord>) => {
  // The fields are laid over the record from before the running reducer, so a second `merge` for
  // the same portfolio in one reducer would lose the fields of the first. Nothing is returned,
  // because some cases pass the result on and Immer would take a value as the new state.
  state.dashboards[uuid] = Object.freeze({ ...read(state, uuid), ...fields });
};

/** The fields of a portfolio's record that change when a series arrives, except the returns. */
const takeSeries = (record: DashboardRecord, loaded: LoadedTimeseries) => ({
  timeseries: loaded.timeseries,
  series: pick(loaded, ['timespan', 'currency']),
  periods: { ...record.periods, [loaded.timespan]: loaded },
  timeseriesInitialLoading: false,
  // The user may have selected another period meanwhile.
  timeseriesLoading: loaded.timespan !== record.timespan,
  timeseriesFailed: record.timeseriesFailed && loaded.timeseries.length === 0,
});

/** Removes the aggregated figures, because another user may sign in. */
const forgetAggregated = (state: DashboardState) => {
  state.selected = AGGREGATED;
  delete state.dashboards[AGGREGATED];
};

export const createDashboardSlice = <Reducers extends SliceCaseReducers<DashboardState>>(
  initialState: DashboardState,
  reducers = {} as ValidateSliceCaseReducers<DashboardState, Reducers>,
  extraReducers?: (builder: ActionReducerMapBuilder<DashboardState>) => void,
) =>
  createSlice({
    name: DASHBOARD_REDUCER_KEY,
    initialState,
    reducers,
    extraReducers(builder) {
      // The caller's cases come first, and it can add only cases: Redux Toolkit's builder doesn't
      // accept `addCase` after `addMatcher`, nor two cases for the same action type.
      extraReducers?.(builder);
      builder
        .addCase(select, (state, { payload }) => {
          state.selected = payload;
        })
        .addCase(setPortfolio, (state, { payload }) => merge(state, payload.uuid, payload))
        .addCase(setOutdated, (state, action) => {
          const { outdated, uuid } = action.payload;
          // If this action has the id 7, contents and series that were requested with 7 or less
          // are refused from now on, while those of request 8 pass.
          ignoreEarlier(state.requests, action);
          // A series that has arrived before the first contents may not match them any more.
          const series = read(state, uuid).loaded ? {} : { timeseries: [], series: undefined };
          merge(state, uuid, { ...series, outdated, periods: {} });
        })
        .addCase(setSharedDashboard, (state, { payload }) => {
          state.dashboards[payload] = defaultDashboard;
        })
        .addCase(setCoveredByUser, (state, { payload: { uuid, value } }) =>
          merge(state, uuid, { is_covered_by_user: value }),
        )
        .addCase(loginActionCreator, forgetAggregated)
        .addCase(logoutActionCreator, (state) => {
          forgetAggregated(state);
          // Without their requests, answers about the user's own portfolios are ignored from now on.
          for (const key of Object.keys(state.requests)) {
            // Without an entry, `newest` and `outdated` count as infinity, so an answer to request
            // 12 fails each check. If request 13 then starts a new entry, `outdated` becomes 12,
            // and contents or series from before the logout are still refused.
            if (!isSharedDashboard(key)) delete state.requests[key];
          }
        })
        .addCase(getTransactions.pending, (state, action) => {
          const { uuid, offset, limit, filter, search } = action.meta.arg;
          begin(state.requests, 'transactions', action);
          const page = read(state, uuid).transactions;
          // A filter or search counts as soon as it's requested, before its answer arrives.
          const last = (page.loading && page.request) || page;
          // A falsy `filter` keeps the last one, but an empty `search` replaces it, since `??`
          // falls back only for null and undefined. So changing the filter keeps the search, and a
          // search can still be cleared.
          const request = {
            offset,
            limit,
            filter: filter || last.filter,
            search: search ?? last.search,
          };
          merge(state, uuid, { transactions: { ...page, loading: true, request } });
        })
        .addCase(getTransactions.fulfilled, (state, action) => {
          const { uuid } = action.payload;
          // Stricter than `accept`: once request 5 is sent, the answer to request 4 is dropped
          // even if it comes first, because it may belong to another filter or search.
          if (!isNewest(state.requests, 'transactions', action)) return;
          const { positions, transactions } = read(state, uuid);
          merge(state, uuid, {
            transactions: handleTransactionsResponse(action.payload, {
              positions,
              transactions: transactions.list,
            }),
          });
        })
        .addCase(getTransactions.rejected, (state, action) => {
          const { uuid } = action.meta.arg;
          if (!isNewest(state.requests, 'transactions', action)) return;
          // The former list stays. So does the failed `request`, but with `loading` false the next
          // request builds on the filter and search of the list instead.
          merge(state, uuid, {
            transactions: { ...read(state, uuid).transactions, loading: false },
          });
        })
        .addCase(switchPeriod.pending, (state, action) => {
          const { period, uuid } = action.meta.arg;
          begin(state.requests, 'timeseries', action);
          merge(state, uuid, { timeseriesLoading: true, timespan: period });
        })
        .addCase(prefetchPeriod.fulfilled, (state, action) => {
          const { timespan, uuid } = action.payload;
          const record = read(state, uuid);
          // Prefetching has no `begin` and doesn't touch the chart, so only `outdated` can tell
          // whether the series is still valid. A portfolio without an entry in `requests` takes
          // none.
          if (isBehind(record) || !isCurrent(state.requests, action)) return;
          merge(state, uuid, { periods: { ...record.periods, [timespan]: action.payload } });
        })
        .addCase(getBaseDashboard.fulfilled, (state, action) => {
          const { uuid } = action.payload;
          // If requests 3 and 5 are answered in that order, both are shown; the other way round, 3
          // is refused because `shown` is already 5. `accept` changes `shown`, so a second call
          // for the same answer gives false.
          if (!accept(state.requests, 'contents', action)) return;
          merge(state, uuid, takeContents(read(state, uuid), action.payload));
        })
        .addCase(renewDashboard.fulfilled, (state, action) => {
          const { series, ...contents } = action.payload;
          // A newer renewal loads the series of the selected period.
          if (!isNewest(state.requests, 'contents', action)) return;
          if (!accept(state.requests, 'contents', action)) return;
          // The result isn't needed. The call notes the id for the series too, so that answers to
          // earlier series requests are refused, even if this renewal has brought no series.
          accept(state.requests, 'timeseries', action);
          const record = read(state, contents.uuid);
          // The former series lacks the newest deposits and withdrawals, so the chart waits for
          // another one.
          const renewed = series
            ? takeSeries(record, series)
            : { timeseries: [], series: undefined, timeseriesLoading: true };
          // `takeContents` has to see the renewed series, because it compares its currency with
          // that of the contents. Its fields come last: for contents in USD and a series in EUR,
          // its undefined `series` replaces the one from `takeSeries`.
          merge(state, contents.uuid, {
            ...renewed,
            ...takeContents({ ...record, ...renewed }, contents),
          });
        })
        // `renewDashboard` loads the contents and the series, so the matchers of both handle it.
        .addMatcher(isAnyOf(getTimeseries.pending, renewDashboard.pending), (state, action) => {
          begin(state.requests, 'timeseries', action);
          const isLoading = { timeseriesInitialLoading: true, timeseriesLoading: true };
          // For `renewDashboard.pending` the next matcher runs as well. Redux Toolkit completes
          // the state of one reducer before it calls the next, so `read` finds these flags there
          // and `merge` keeps them.
          merge(state, action.meta.arg.uuid, isLoading);
        })
        .addMatcher(isAnyOf(getBaseDashboard.pending, renewDashboard.pending), (state, action) => {
          begin(state.requests, 'contents', action);
          merge(state, action.meta.arg.uuid, { failed: false, gone: false, loading: true });
        })
        .addMatcher(
          isAnyOf(getBaseDashboard.rejected, renewDashboard.rejected),
          (state, action) => {
            if (!isNewest(state.requests, 'contents', action)) return;
            // `payload` is undefined if the thunk has thrown instead of rejecting with a value;
            // the portfolio then counts as failed but not as gone.
            const gone = Boolean(action.payload?.isGone);
            merge(state, action.meta.arg.uuid, { loading: false, failed: true, gone });
          },
        )
        .addMatcher(
          isAnyOf(getTimeseries.rejected, switchPeriod.rejected, renewDashboard.rejected),
          (state, action) => {
            const { uuid } = action.meta.arg;
            // A failed renewal is judged separately for each load. If request 6 renews and request
            // 7 switches the period, the failure of 6 marks the contents as failed but leaves the
            // series to 7.
            if (!isNewest(state.requests, 'timeseries', action)) return;
            const { series, timeseries, timespan } = read(state, uuid);
            // A series without rows to show isn't a chart worth going back to, so the period that
            // the user has selected stays.
            const hasChart = series && getShownRows(timeseries, series.timespan).length > 0;
            merge(state, uuid, {
              // The chart keeps its series, so the selected period goes back to that one.
              timespan: hasChart ? series.timespan : timespan,
              timeseriesInitialLoading: false,
              timeseriesLoading: false,
              timeseriesFailed: true,
            });
          },
        )
        .addMatcher(
          isAnyOf(getTimeseries.fulfilled, switchPeriod.fulfilled, timeseriesRenewed),
          (state, action) => {
            const { currency, timeseries, timespan, uuid } = action.payload;
            const record = read(state, uuid);
            // This comes before `accept`, which would otherwise raise `shown` for a series that
            // isn't used, and then refuse earlier requests for the selected period.
            if (timespan !== record.timespan || isBehind(record)) return;
            if (!accept(state.requests, 'timeseries', action)) return;
            // If the total is in another currency, the last value of the series is used instead.
            const total = (record.currency ?? currency) === currency ? record.total : 0;
            const { eod, is_covered } = record;
            merge(state, uuid, {
              ...takeSeries(record, action.payload),
              returns: Portfolio.calculate.returns(eod, total, timeseries, is_covered),
            });
          },
        );
    },
  });
