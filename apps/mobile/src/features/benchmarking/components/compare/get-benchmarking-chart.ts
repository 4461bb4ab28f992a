/*
 * Turns the quotes of the compared items into path strings, one per item. The vertical scale takes
 * in the points of all series, so the lines can be compared, while the horizontal range comes from
 * the first series alone.
 */
import type { BenchmarkQuotes } from '@korvane/instruments';
import { TimeseriesPeriod } from '@korvane/utils';
import { getChartRange, getTimeseriesRange } from '../../../../components/chart/model/chart-range';
import { getThresholdLine, getTimeseriesLine } from '../../../../components/chart/model/paths';
import { getScale } from './get-scale';

/**
 * Returns the lines of all items with common scales. The first item determines the period and the
 * dashed line.
 */
export const getBenchmarkingChart = (quotes: BenchmarkQuotes, width: number, height: number) => {
  const all = Object.values(quotes);
  const timeseries = all[0]?.series ?? [];
  // Skips items whose value is missing or 0: null, 0, 100 gives 100. If none is left, the
  // threshold is 0.
  const threshold = all.find(({ eod }) => eod?.value)?.eod?.value ?? 0;
  const chartRange = getChartRange({
    period: TimeseriesPeriod.ALLTIME,
    timeseriesRange: getTimeseriesRange(timeseries),
  });
  const scale = getScale({
    chartRange,
    hasCryptoData: false,
    height,
    threshold,
    timeseries,
    values: all.flatMap(({ series }) => series),
    width,
  });
  return {
    lines: all.map(({ color, series }) => ({ color, line: getTimeseriesLine(series, scale) })),
    data: timeseries,
    threshold: getThresholdLine(threshold, chartRange, scale),
    scaleX: scale.scaleX,
  };
};
