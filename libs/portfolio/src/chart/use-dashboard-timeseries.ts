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

const FAILURE_DELAY_MS = 1000;

/**
 * Everything that the value chart of a portfolio needs, except for the figures that change with
 * live prices. Those are in `live-figures.ts`, so that only the components that show them are
 * rendered again.
 */
export const useDashboardTimeseries = ({ active = true, returnType, uuid }: Options) => {
  const [pointedItem, setPointedItem] = useState<AdjustedPoint>();
  const { hasActivePeriods, ...periods } = usePeriodSwitching(uuid, active);
  // While another period is loading, the chart still shows the one before.
  const shownPeriod = useDashboard(uuid, 'series')?.timespan ?? periods.selectedPeriod;
  const rows = useDashboard(uuid, 'timeseries');

  // Memoised, because the chart is drawn again whenever it gets a new array.
  const adjusted = useMemo(
    () => getAdjustedTimeseries({ returnType, period: shownPeriod, timeseries: rows }),
    [shownPeriod, returnType, rows],
  );
  const chart = useMemo(
    (): DashboardChart => ({ uuid, returnType, ...adjusted, pointedItem }),
    [adjusted, pointedItem, returnType, uuid],
  );
  const { timeseries } = adjusted;

  // After a failure, the chart switches to another period, which usually arrives soon. The failure
  // is only shown if none has arrived after this delay.
  const isFailed = useDashboard(uuid, 'timeseriesFailed');
  const wasFailed = useDebounce(isFailed, undefined, { delay: FAILURE_DELAY_MS });
  const isMissing = isFailed && wasFailed;
  const hasTimeseries = (hasActivePeriods && !isMissing) || timeseries.length > 0;
  const isChartOfPeriod = timeseries.length > 0 && shownPeriod === periods.selectedPeriod;

  return {
    ...periods,
    shownPeriod,
    chart,
    /**
     * False until the series of the period has arrived, because only the series knows what was paid
     * in.
     */
    isReturnKnown: Boolean(pointedItem) || isChartOfPeriod || !hasTimeseries,
    setPointedItem,
    hasTimeseries,
    hasCryptoPositions: useHasCryptoPositions(uuid),
    hasIntradayDataPositions: useHasIntradayDataPositions(uuid),
  };
};
