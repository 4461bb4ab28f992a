import { loginActionCreator, logoutActionCreator } from '@korvane/auth';
import {
  type ActionReducerMapBuilder,
  createSlice,
  isAnyOf,
  original,
  type SliceCaseReducers,
  type ValidateSliceCaseReducers,
} from '@reduxjs/toolkit';
import { Portfolio } from '../calculation/portfolio';
import { getShownRows } from '../chart/adjusted-timeseries';
import { AGGREGATED } from '../record/dashboard-key';
import { type DashboardRecord, defaultDashboard } from '../record/dashboard-record';
import { handleTransactionsResponse } from '../transactions/fetch-transactions';
import {
  getBaseDashboard,
  getBaseDashboardFulfilled,
  getBaseDashboardPending,
  getBaseDashboardRejected,
  getTimeseries,
  getTransactions,
  select,
  setCoveredByUser,
  setPortfolio,
  setSharedDashboard,
  switchPeriod,
} from './actions';
import { DASHBOARD_REDUCER_KEY, type DashboardState } from './dashboard-state';
import { accept, begin, isNewest } from './requests';
import { takeContents } from './take-contents';

/** The state itself: its draft would wrap every field of every position. */
const read = (state: DashboardState, uuid: string): DashboardRecord =>
  original(state)?.dashboards[uuid] ?? defaultDashboard;

/** Frozen, a record is taken as it is; else each position would be searched for drafts. */
const merge = (state: DashboardState, uuid: string, fields: Partial<DashboardRecord>) => {
  state.dashboards[uuid] = Object.freeze({ ...read(state, uuid), ...fields });
};

/** Whoever comes next sees none of the figures that were here. */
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
      extraReducers?.(builder);
      builder
        .addCase(select, (state, { payload }) => {
          state.selected = payload;
        })
        .addCase(setPortfolio, (state, { payload }) => merge(state, payload.uuid, payload))
        .addCase(setSharedDashboard, (state, { payload }) => {
          state.dashboards[payload] = defaultDashboard;
        })
        .addCase(setCoveredByUser, (state, { payload: { uuid, value } }) =>
          merge(state, uuid, { is_covered_by_user: value }),
        )
        .addCase(loginActionCreator, forgetAggregated)
        .addCase(logoutActionCreator, (state) => {
          forgetAggregated(state);
          // What is still under way was asked for by somebody who has left.
          state.requests = {};
        })
        .addCase(getTransactions.pending, (state, action) => {
          const { uuid, offset, limit, filter, search } = action.meta.arg;
          begin(state.requests, 'transactions', action);
          const page = read(state, uuid).transactions;
          // What was chosen a moment ago holds, though its answer is still under way.
          const last = (page.loading && page.request) || page;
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
          merge(state, uuid, {
            transactions: { ...read(state, uuid).transactions, loading: false },
          });
        })
        .addCase(switchPeriod.pending, (state, action) => {
          const { period, uuid } = action.meta.arg;
          begin(state.requests, 'timeseries', action);
          merge(state, uuid, { timeseriesLoading: true, timespan: period });
        })
        .addCase(getTimeseries.pending, (state, action) => {
          begin(state.requests, 'timeseries', action);
          const isLoading = { timeseriesInitialLoading: true, timeseriesLoading: true };
          merge(state, action.meta.arg.uuid, isLoading);
        })
        .addMatcher(isAnyOf(getBaseDashboard.pending, getBaseDashboardPending), (state, action) => {
          begin(state.requests, 'contents', action);
          merge(state, action.meta.arg.uuid, { failed: false, gone: false, loading: true });
        })
        .addMatcher(
          isAnyOf(getBaseDashboard.fulfilled, getBaseDashboardFulfilled),
          (state, action) => {
            const { uuid } = action.payload;
            if (!accept(state.requests, 'contents', action)) return;
            merge(state, uuid, takeContents(read(state, uuid), action.payload));
          },
        )
        .addMatcher(
          isAnyOf(getBaseDashboard.rejected, getBaseDashboardRejected),
          (state, action) => {
            if (!isNewest(state.requests, 'contents', action)) return;
            const gone = getBaseDashboard.rejected.match(action) && action.payload?.isGone;
            merge(state, action.meta.arg.uuid, {
              loading: false,
              failed: true,
              gone: Boolean(gone),
            });
          },
        )
        .addMatcher(isAnyOf(getTimeseries.rejected, switchPeriod.rejected), (state, action) => {
          const { uuid } = action.meta.arg;
          if (!isNewest(state.requests, 'timeseries', action)) return;
          const { series, timeseries, timespan } = read(state, uuid);
          const hasChart = series && getShownRows(timeseries, series.timespan).length > 0;
          merge(state, uuid, {
            // The chart goes on showing what it had, and says so.
            timespan: hasChart ? series.timespan : timespan,
            timeseriesInitialLoading: false,
            timeseriesLoading: false,
            timeseriesFailed: true,
          });
        })
        .addMatcher(isAnyOf(getTimeseries.fulfilled, switchPeriod.fulfilled), (state, action) => {
          const { currency, timeseries, timespan, uuid } = action.payload;
          const record = read(state, uuid);
          if (timespan !== record.timespan || !accept(state.requests, 'timeseries', action)) return;
          // A total in another currency is about to be replaced; the series has one of its own.
          const total = (record.currency ?? currency) === currency ? record.total : 0;
          merge(state, uuid, {
            timeseries,
            series: { timespan, currency },
            timeseriesInitialLoading: false,
            timeseriesLoading: false,
            timeseriesFailed: record.timeseriesFailed && timeseries.length === 0,
            returns: Portfolio.calculate.returns(record.eod, total, timeseries, record.is_covered),
          });
        });
    },
  });
