import type { ComparisonPoint } from '@korvane/instruments';
import { useState } from 'react';
import type { ChartPoint } from '../../../../components/chart/model/point';
import { defaultContext } from '../../../../components/chart/TimeseriesChartContext';

/**
 * Stores the points between which the returns are calculated. Without a selection, it is the whole
 * period.
 */
export const useBenchmarkSelection = (points: readonly ComparisonPoint[]) => {
  const [start, setStart] = useState<ComparisonPoint | null>(null);
  const [end, setEnd] = useState<ComparisonPoint | null>(null);
  const find = (point: ChartPoint | null) =>
    points.find(({ timestamp }) => timestamp === point?.timestamp) ?? null;
  return {
    start,
    end,
    onPointHover(point: ChartPoint | null) {
      setEnd(find(point));
      if (!point) setStart(null);
    },
    /** Updates the returns in the list below the chart. */
    getSelectionPerformance(first: ChartPoint, second: ChartPoint) {
      setStart(find(first));
      setEnd(find(second));
      return defaultContext.getSelectionPerformance(first, second);
    },
  };
};
