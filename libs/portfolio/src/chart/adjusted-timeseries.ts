import { ReturnType } from '@korvane/settings';
import { ReturnState, TimeseriesPeriod } from '@korvane/utils';
import { getAbsoluteReturn, getRelativeReturn } from '../calculation/returns';
import type { TimeseriesPoint } from '../record/dashboard-record';

export interface AdjustedPoint extends TimeseriesPoint {
  /** A fraction. */
  relative_return: number;
  /** The amount. `value` can be a relative return instead. */
  total: number;
}

interface Series {
  returnType: ReturnType;
  period: TimeseriesPeriod;
  timeseries: readonly TimeseriesPoint[] | undefined;
}

/**
 * The rows that the chart draws. The intraday series starts with the previous close, which isn't
 * drawn. If only one point is left after that, because everything was just bought, the chart shows
 * another period instead.
 */
export const getShownRows = (rows: readonly TimeseriesPoint[], period: TimeseriesPeriod) => {
  if (period !== TimeseriesPeriod.INTRADAY) return rows;
  return rows.length > 2 ? rows.slice(1) : [];
};

/** Moves a relative return to the height of the value that it's compared with. */
const toHeight = (value: number, threshold: number, cashIn: number) =>
  getRelativeReturn(value, threshold, cashIn) + threshold;

/** The points that the chart draws, and the value they are compared with. */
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

/** The current value at the end of the chart; undefined while it's unknown or hidden. */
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
