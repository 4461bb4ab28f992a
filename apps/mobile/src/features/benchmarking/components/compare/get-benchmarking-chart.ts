import type { BenchmarkQuotes } from '@korvane/instruments';
import { TimeseriesPeriod } from '@korvane/utils';
import { dropWhile } from 'es-toolkit/array';
import { getChartRange, getTimeseriesRange } from '../../../../components/chart/model/chart-range';
import { getThresholdLine, getTimeseriesLine } from '../../../../components/chart/model/paths';
import { getScale } from './get-scale';

/** The courses of all things on the same axes. The first one sets the time, and the dashed line. */
export const getBenchmarkingChart = (quotes: BenchmarkQuotes, width: number, height: number) => {
  const all = Object.values(quotes);
  const timeseries = all[0]?.series ?? [];
  // What has no value yet, or never gets one, isn't worth nothing: its line begins where it does.
  const known = all.map(({ color, series }) => ({
    color,
    series: dropWhile(series, ({ value }) => value === 0),
  }));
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
    values: known.flatMap(({ series }) => series),
    width,
  });
  return {
    lines: known.map(({ color, series }) => ({ color, line: getTimeseriesLine(series, scale) })),
    data: timeseries,
    threshold: getThresholdLine(threshold, chartRange, scale),
    scaleX: scale.scaleX,
  };
};
