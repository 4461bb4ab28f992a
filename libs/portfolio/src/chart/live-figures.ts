import type { ReturnType } from '@korvane/settings';
import { isEqual } from 'es-toolkit/predicate';
import { useSelector } from 'react-redux';
import { getDashboard, type PortfolioRootState } from '../store/dashboard-state';
import {
  type AdjustedPoint,
  type DashboardReturn,
  getPointedItemReturn,
  getReturnState,
  getTimeseriesLiveValue,
} from './adjusted-timeseries';

/** The chart of a portfolio, without the figures that change with live prices. */
export interface DashboardChart {
  uuid: string;
  returnType: ReturnType;
  /** What its values are compared with. */
  threshold: number;
  timeseries: readonly AdjustedPoint[];
  /** The point that the user touches. */
  pointedItem?: AdjustedPoint;
}

/** The current value of a portfolio, and its return since the start of the chart. */
export const getDashboardReturn = (
  state: PortfolioRootState,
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
 * The return now, or at the point that the user touches. It changes with live prices, so only
 * components that show it should use it.
 */
export const useDashboardReturn = (chart: DashboardChart) => {
  const now = useSelector((state: PortfolioRootState) => getDashboardReturn(state, chart), isEqual);
  const { pointedItem: item, returnType, threshold } = chart;
  return item ? getPointedItemReturn({ item, returnType, threshold }) : now;
};

/** The current value at the end of the chart. */
export const useTimeseriesLiveValue = ({
  uuid,
  returnType,
  threshold,
  timeseries,
}: DashboardChart) =>
  useSelector((state: PortfolioRootState) => {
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
