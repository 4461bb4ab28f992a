import type { ReturnType } from '@korvane/settings';
import { useDebounce } from '@korvane/utils';
import { useMemo, useState } from 'react';
import {
  useCoveredPortfolio,
  useDashboard,
  useHasCryptoPositions,
  useHasIntradayDataPositions,
} from '../store/selectors';
import {
  type AdjustedPoint,
  type DashboardReturn,
  getAdjustedTimeseries,
  getPointedItemReturn,
  getReturnState,
  getTimeseriesLiveValue,
} from './adjusted-timeseries';
import { usePeriodSwitching } from './use-period-switching';

interface Options {
  /** Whether it is the chart on screen. */
  active?: boolean;
  returnType: ReturnType;
  uuid: string;
}

const PATIENCE = { delay: 1000 };

/** Everything that the value chart of a portfolio needs. */
export const useDashboardTimeseries = ({ active = true, returnType, uuid }: Options) => {
  const [pointedItem, setPointedItem] = useState<AdjustedPoint>();
  const { hasActivePeriods, ...periods } = usePeriodSwitching(uuid, active);
  // While another period is loading, the chart still shows the one before.
  const shownPeriod = useDashboard(uuid, 'series')?.timespan ?? periods.selectedPeriod;
  const rows = useDashboard(uuid, 'timeseries');
  const timeseriesInitLoading = useDashboard(uuid, 'timeseriesInitialLoading');
  const returns = useDashboard(uuid, 'returns');
  const total = useDashboard(uuid, 'total');
  const isCovered = useDashboard(uuid, 'is_covered');

  // The chart draws anew whenever this is another list.
  const { threshold, timeseries } = useMemo(
    () => getAdjustedTimeseries({ returnType, period: shownPeriod, timeseries: rows }),
    [shownPeriod, returnType, rows],
  );

  const dashboardReturn: DashboardReturn = pointedItem
    ? getPointedItemReturn({ item: pointedItem, returnType, threshold })
    : {
        absolute: returns.absolute,
        relative: returns.relative * 100,
        total: (isCovered ? timeseries.at(-1)?.total : total) ?? 0,
        state: getReturnState({ ...returns, returnType }),
      };

  // Where one period fails, another one usually comes at once; a silent server lets all of them wait.
  const isFailed = useDashboard(uuid, 'timeseriesFailed');
  const wasFailed = useDebounce(isFailed, undefined, PATIENCE);
  const isMissing = isFailed && wasFailed;
  const hasTimeseries = (hasActivePeriods && !isMissing) || timeseries.length > 0;
  const isChartOfPeriod = timeseries.length > 0 && shownPeriod === periods.selectedPeriod;

  return {
    ...periods,
    shownPeriod,
    timeseries,
    threshold,
    timeseriesLiveValue: getTimeseriesLiveValue({
      dashboardCovered: useCoveredPortfolio(uuid).covered,
      dashboardLoading: useDashboard(uuid, 'loading'),
      dashboardShared: isCovered,
      dashboardTotal: total,
      returnType,
      threshold,
      timeseries,
      timeseriesInitLoading,
    }),
    dashboardReturn,
    /** What was paid in since the period began isn't known before its series has come. */
    isReturnKnown: Boolean(pointedItem) || isChartOfPeriod || !hasTimeseries,
    setPointedItem,
    hasTimeseries,
    currentPrice: total,
    returns,
    timeseriesInitLoading,
    hasCryptoPositions: useHasCryptoPositions(uuid),
    hasIntradayDataPositions: useHasIntradayDataPositions(uuid),
  };
};
