import { ReturnType } from '@korvane/settings';
import { ReturnState, TimeseriesPeriod } from '@korvane/utils';
import { getAbsoluteReturn, getRelativeReturn } from '../calculation/returns';
import type { TimeseriesPoint } from '../record/dashboard-record';

export interface AdjustedPoint extends TimeseriesPoint {
  /** A fraction. */
  relative_return: number;
  /** The amount, whatever `value` shows. */
  total: number;
}

interface Series {
  returnType: ReturnType;
  period: TimeseriesPeriod;
  timeseries: readonly TimeseriesPoint[] | undefined;
}

/**
 * A day begins with the close before it, which is no part of it. What was bought just now has no
 * more than this moment yet, and other periods show it better than a lonely dot.
 */
export const getShownRows = (rows: readonly TimeseriesPoint[], period: TimeseriesPeriod) => {
  if (period !== TimeseriesPeriod.INTRADAY) return rows;
  return rows.length > 2 ? rows.slice(1) : [];
};

/** Draws a return around the line from which it is counted. */
const toHeight = (value: number, threshold: number, cashIn: number) =>
  getRelativeReturn(value, threshold, cashIn) + threshold;

/** What the chart draws, and the value that it is compared with. */
export const getAdjustedTimeseries = ({ returnType, period, timeseries = [] }: Series) => {
  const threshold = timeseries[0]?.value ?? 0;
  return {
    threshold,
    timeseries: getShownRows(timeseries, period).map((point): AdjustedPoint => {
      const { cash_in, value } = point;
      return {
        ...point,
        value: returnType === ReturnType.RELATIVE ? toHeight(value, threshold, cash_in) : value,
        relative_return: getRelativeReturn(value, threshold, cash_in),
        total: value,
      };
    }),
  };
};

interface Returns {
  absolute: number;
  relative: number;
  returnType: ReturnType;
}

export const getReturnState = ({ absolute, relative, returnType }: Returns) =>
  (returnType === ReturnType.ABSOLUTE ? absolute : relative) >= 0
    ? ReturnState.POSITIVE
    : ReturnState.NEGATIVE;

export interface DashboardReturn {
  absolute: number;
  /** In percent. */
  relative: number;
  total: number;
  state: ReturnState;
}

interface PointedItem {
  item: AdjustedPoint;
  returnType: ReturnType;
  threshold: number;
}

/** The return at a point of the chart. */
export const getPointedItemReturn = ({
  item,
  returnType,
  threshold,
}: PointedItem): DashboardReturn => {
  const absolute = getAbsoluteReturn(item.total, threshold, item.cash_in);
  const relative = item.relative_return * 100;
  const state = getReturnState({ absolute, relative, returnType });
  return { absolute, relative, total: item.total, state };
};

interface LiveValue {
  dashboardCovered: boolean;
  dashboardLoading: boolean;
  dashboardShared: boolean;
  dashboardTotal: number | undefined;
  returnType: ReturnType;
  threshold: number;
  timeseries: readonly TimeseriesPoint[];
  timeseriesInitLoading: boolean;
}

/** Where the chart ends at this moment; nothing while that isn't known, or isn't to be seen. */
export const getTimeseriesLiveValue = ({
  dashboardCovered,
  dashboardLoading,
  dashboardShared,
  dashboardTotal,
  returnType,
  threshold,
  timeseries,
  timeseriesInitLoading,
}: LiveValue) => {
  const isHidden = dashboardCovered && dashboardShared;
  if (dashboardLoading || timeseriesInitLoading || isHidden || !dashboardTotal) return undefined;
  const last = timeseries.at(-1);
  return last && returnType === ReturnType.RELATIVE
    ? toHeight(dashboardTotal, threshold, last.cash_in)
    : dashboardTotal;
};
