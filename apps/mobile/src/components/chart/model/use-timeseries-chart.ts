import { getDispersedTimeseries } from '@korvane/instruments';
import { IS_ANDROID } from '@korvane/platform';
import type { ReturnType } from '@korvane/settings';
import type { Nullish, TimeseriesPeriod } from '@korvane/utils';
import { useMemo } from 'react';
import { getChartRange, getTimeseriesRange } from './chart-range';
import { getLivePointLine, getThresholdLine, getTimeseriesLine } from './paths';
import type { Series } from './point';
import { getScaleX, MAX_POINTS } from './scale-x';
import { getScaleY, getYAxisDomain } from './scale-y';
import { useLiveItem } from './use-live-item';

export type TimeseriesChartOptions = {
  /** Oldest first. */
  timeseries: Series;
  /** The live price. It continues the series if there is intraday data. */
  currentPrice?: number;
  hasIntradayData?: boolean;
  /** Traded around the clock. */
  hasCryptoData?: boolean;
  /** Reference value, drawn as a dashed line. */
  threshold?: number | Nullish;
  returnType?: ReturnType;
};

type Options = TimeseriesChartOptions & {
  period: TimeseriesPeriod;
  width: number;
  height: number;
};

/**
 * The lines, points and scales of a chart. `useMemo` keeps the long line while only the live price
 * changes, because the React compiler doesn't do that across several hooks.
 */
export const useTimeseriesChart = ({
  currentPrice: givenPrice,
  hasCryptoData = false,
  hasIntradayData = false,
  height,
  period,
  returnType,
  threshold,
  timeseries,
  width,
}: Options) => {
  const currentPrice = IS_ANDROID ? undefined : givenPrice;
  const points = useMemo(() => getDispersedTimeseries(timeseries, MAX_POINTS), [timeseries]);
  const liveItem = useLiveItem({ chartData: points, currentPrice, hasIntradayData });
  const chartData = useMemo(() => (liveItem ? [...points, liveItem] : points), [points, liveItem]);

  const [first, last] = getTimeseriesRange(chartData);
  const chartRange = useMemo(
    () => getChartRange({ period, timeseriesRange: [first, last], hasCryptoData }),
    [period, first, last, hasCryptoData],
  );
  const livePointTimestamp = liveItem?.timestamp;
  const scaleX = useMemo(
    () => getScaleX({ chartRange, hasCryptoData, livePointTimestamp, timeseries, width }),
    [chartRange, hasCryptoData, livePointTimestamp, timeseries, width],
  );
  const [low, high] = getYAxisDomain({ currentPrice, data: timeseries, returnType, threshold });
  const scaleY = useMemo(() => getScaleY([low, high], height), [low, high, height]);

  return {
    timeseriesLine: getTimeseriesLine(points, { scaleX, scaleY }),
    thresholdLine: getThresholdLine(threshold, chartRange, { scaleX, scaleY }),
    livePointLine: getLivePointLine(liveItem, points, { scaleX, scaleY }),
    chartData,
    scaleX,
    scaleY,
  };
};
