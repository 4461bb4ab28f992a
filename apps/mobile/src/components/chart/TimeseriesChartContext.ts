import { CoreColor } from '@korvane/ui-kit/constants';
import { type Nullish, TimeseriesPeriod } from '@korvane/utils';
import { type ComponentType, createContext, useContext } from 'react';
import type { ChartPoint, Series } from './model/point';

/** The change between two points as formatted texts, and whether each is a gain. */
export type SelectionPerformance = {
  absolute: string;
  relative: string;
  positive: { absolute: boolean; relative: boolean };
};

type SelectionChartProps = {
  width: number;
  height: number;
  thresholdLine?: string | Nullish;
  animatable: false;
};

/** What a chart shares with its touch area and its tooltips. */
export type TimeseriesChart = {
  period: TimeseriesPeriod;
  data: Series;
  width: number;
  height: number;
  timeseriesLine?: string | Nullish;
  thresholdLine?: string | Nullish;
  livePointLine?: string | Nullish;
  hasCryptoData: boolean;
  color?: string;
  getSelectionPointLabel(point: ChartPoint): string;
  getSelectionPerformance(start: ChartPoint, end: ChartPoint): SelectionPerformance;
  /** Replaces the chart's own line between two fingers. */
  SelectionChart?: ComponentType<SelectionChartProps>;
};

export const defaultContext: TimeseriesChart = {
  period: TimeseriesPeriod.INTRADAY,
  data: [],
  width: 0,
  height: 0,
  timeseriesLine: null,
  thresholdLine: null,
  livePointLine: null,
  hasCryptoData: false,
  color: CoreColor.EMERALD,
  getSelectionPointLabel: () => '',
  getSelectionPerformance: () => ({
    absolute: '',
    relative: '',
    positive: { absolute: true, relative: true },
  }),
};

export const TimeseriesChartContext = createContext(defaultContext);

export const useTimeseriesChartContext = () => useContext(TimeseriesChartContext);
