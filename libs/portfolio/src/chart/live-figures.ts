import type { ReturnType } from '@korvane/settings';
import { isEqual } from 'es-toolkit/predicate';
import { useSelector } from 'react-redux';
import { getDashboard, type RootState } from '../store/dashboard-state';
import {
  type AdjustedPoint,
  type DashboardReturn,
  getPointedItemReturn,
  getReturnState,
  getTimeseriesLiveValue,
} from './adjusted-timeseries';

/** The chart of a portfolio as it stands until another series comes. */
export interface DashboardChart {
  uuid: string;
  returnType: ReturnType;
  /** What its values are compared with. */
  threshold: number;
  timeseries: readonly AdjustedPoint[];
  /** The moment that a finger points at. */
  pointedItem?: AdjustedPoint;
}

/** What a portfolio is worth now, and what it has gained since its chart begins. */
export const getDashboardReturn = (
  state: RootState,
  { uuid, returnType, timeseries }: DashboardChart,
): DashboardReturn => {
  const { is_covered, returns, total } = getDashboard(state, uuid);
  return {
    absolute: returns.absolute,
    relative: returns.relative * 100,
    total: (is_covered ? timeseries.at(-1)?.total : total) ?? 0,
    state: getReturnState({ ...returns, returnType }),
  };
};

/**
 * The same, or what it was at the moment pointed at. Live prices move it, so only what shows it
 * should ask.
 */
export const useDashboardReturn = (chart: DashboardChart) => {
  const now = useSelector((state: RootState) => getDashboardReturn(state, chart), isEqual);
  const { pointedItem: item, returnType, threshold } = chart;
  return item ? getPointedItemReturn({ item, returnType, threshold }) : now;
};

/** Where the chart ends at this moment. */
export const useTimeseriesLiveValue = ({
  uuid,
  returnType,
  threshold,
  timeseries,
}: DashboardChart) =>
  useSelector((state: RootState) => {
    const record = getDashboard(state, uuid);
    return getTimeseriesLiveValue({
      dashboardCovered: record.is_covered_by_user || record.is_covered,
      dashboardLoading: record.loading,
      dashboardShared: record.is_covered,
      dashboardTotal: record.total,
      returnType,
      threshold,
      timeseries,
      timeseriesInitLoading: record.timeseriesInitialLoading,
    });
  });
