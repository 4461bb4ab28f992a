import { useTimeseriesAutoRefetch, useTimeseriesPeriods } from '@korvane/instruments';
import { runAfterInteractions, TimeseriesPeriod } from '@korvane/utils';
import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useLookAgain, useRefreshContext } from '../list/use-dashboard-refetch';
import { prefetchPeriod, type TimeseriesFetchPolicy } from '../store/actions';
import { type Dispatch, getDashboard, getDisplayCurrency } from '../store/dashboard-state';
import { useDashboard } from '../store/selectors';
import { getShownRows } from './adjusted-timeseries';
import { changePeriod as change } from './change-period';
import { usePollDisabledPeriods } from './use-poll-disabled-periods';

/**
 * Switches between the periods of the chart, prefetches them, and disables those that are empty.
 * The page itself has loaded the first one.
 */
export const usePeriodSwitching = (uuid: string, active: boolean) => {
  const context = useRefreshContext();
  const { dispatch, getState } = context;
  const currency = useSelector(getDisplayCurrency);
  const selectedPeriod = useDashboard(uuid, 'timespan');
  const {
    disabledPeriods,
    disablePeriodAndGetNext,
    disablePeriods,
    enablePeriod,
    hasActivePeriods,
    periodsOptions,
  } = useTimeseriesPeriods();

  const changePeriod = useCallback(
    (period: TimeseriesPeriod, fetchPolicy?: TimeseriesFetchPolicy) =>
      change({ uuid, period, fetchPolicy }, context),
    [context, uuid],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another series may have other periods.
  useEffect(() => disablePeriods([]), [currency, disablePeriods, uuid]);

  const seriesCurrency = useDashboard(uuid, 'series')?.currency;
  useEffect(() => {
    if (!seriesCurrency) return;
    return runAfterInteractions(() => {
      dispatch(prefetchDashboardTimeseries(uuid, TimeseriesPeriod.INTRADAY));
    });
  }, [dispatch, seriesCurrency, uuid]);

  useTimeseriesAutoRefetch({
    id: uuid,
    refetch: useLookAgain(uuid),
    selectedPeriod,
    focused: active,
  });

  /** The selected period if it's empty; undefined while a period is loading. */
  const findEmptyPeriod = useCallback(() => {
    // Read from the store, because a request that has just started isn't rendered yet.
    const { series, timespan, ...record } = getDashboard(getState(), uuid);
    // After a failure, the rows are still those of the period before.
    const isEmpty = getShownRows(record.timeseries, series?.timespan ?? timespan).length === 0;
    return isEmpty && !record.timeseriesLoading ? timespan : undefined;
  }, [getState, uuid]);

  const offerAgain = useCallback(
    (period: TimeseriesPeriod) => {
      enablePeriod(period);
      // If all periods were empty, the chart has to switch to this one.
      if (findEmptyPeriod()) changePeriod(period);
    },
    [changePeriod, enablePeriod, findEmptyPeriod],
  );
  usePollDisabledPeriods(uuid, disabledPeriods, offerAgain, active);

  const timeseries = useDashboard(uuid, 'timeseries');
  const isLoading = useDashboard(uuid, 'timeseriesLoading');
  // biome-ignore lint/correctness/useExhaustiveDependencies: these changes start the check.
  useEffect(() => {
    const empty = findEmptyPeriod();
    if (empty) disablePeriodAndGetNext(empty).then((next) => next && changePeriod(next));
  }, [changePeriod, disablePeriodAndGetNext, findEmptyPeriod, isLoading, timeseries]);

  // The selected period was disabled but has data now, so the others may have data as well.
  const isBack =
    disabledPeriods.includes(selectedPeriod) &&
    !isLoading &&
    getShownRows(timeseries, selectedPeriod).length > 0;
  useEffect(() => {
    if (isBack) disablePeriods([]);
  }, [disablePeriods, isBack]);

  return { changePeriod, disabledPeriods, hasActivePeriods, periodsOptions, selectedPeriod };
};

/**
 * Loads all other periods, so that the chart can switch to them at once. They are requested one by
 * one, so that they don't delay other requests of the page.
 */
export const prefetchDashboardTimeseries =
  (uuid: string, period: TimeseriesPeriod) => async (dispatch: Dispatch) => {
    for (const other of Object.values(TimeseriesPeriod)) {
      // A period that fails is requested again when it's selected.
      if (other !== period) await dispatch(prefetchPeriod({ uuid, period: other }));
    }
  };
