import type { ReturnType } from '@korvane/settings';
import { useDebounce } from '@korvane/utils';
import { useMemo, useState } from 'react';
import {
  useDashboard,
  useHasCryptoPositions,
  useHasIntradayDataPositions,
} from '../store/selectors';
import { type AdjustedPoint, getAdjustedTimeseries } from './adjusted-timeseries';
import type { DashboardChart } from './live-figures';
import { usePeriodSwitching } from './use-period-switching';

interface Options {
  /** Whether it is the chart on screen. */
  active?: boolean;
  returnType: ReturnType;
  uuid: string;
}

const PATIENCE = { delay: 1000 };

/**
 * Everything that the value chart of a portfolio needs, but for the figures that live prices move:
 * `live-figures.ts` has those for the parts that show them.
 */
export const useDashboardTimeseries = ({ active = true, returnType, uuid }: Options) => {
  const [pointedItem, setPointedItem] = useState<AdjustedPoint>();
  const { hasActivePeriods, ...periods } = usePeriodSwitching(uuid, active);
  // While another period is loading, the chart still shows the one before.
  const shownPeriod = useDashboard(uuid, 'series')?.timespan ?? periods.selectedPeriod;
  const rows = useDashboard(uuid, 'timeseries');

  // The chart draws anew whenever this is another list.
  const adjusted = useMemo(
    () => getAdjustedTimeseries({ returnType, period: shownPeriod, timeseries: rows }),
    [shownPeriod, returnType, rows],
  );
  const chart = useMemo(
    (): DashboardChart => ({ uuid, returnType, ...adjusted, pointedItem }),
    [adjusted, pointedItem, returnType, uuid],
  );
  const { timeseries } = adjusted;

  // Where one period fails, another one usually comes at once; a silent server lets all of them wait.
  const isFailed = useDashboard(uuid, 'timeseriesFailed');
  const wasFailed = useDebounce(isFailed, undefined, PATIENCE);
  const isMissing = isFailed && wasFailed;
  const hasTimeseries = (hasActivePeriods && !isMissing) || timeseries.length > 0;
  const isChartOfPeriod = timeseries.length > 0 && shownPeriod === periods.selectedPeriod;

  return {
    ...periods,
    shownPeriod,
    chart,
    /** What was paid in since the period began isn't known before its series has come. */
    isReturnKnown: Boolean(pointedItem) || isChartOfPeriod || !hasTimeseries,
    setPointedItem,
    hasTimeseries,
    hasCryptoPositions: useHasCryptoPositions(uuid),
    hasIntradayDataPositions: useHasIntradayDataPositions(uuid),
  };
};
