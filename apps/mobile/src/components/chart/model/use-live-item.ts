import { createUseLiveItem, MINUTE } from '@korvane/instruments';
import { type ChartPoint, type Series, toTime } from './point';

type Input = { chartData: Series; currentPrice: number | undefined; hasIntradayData: boolean };

/** The live price as a point, at the usual distance after the last one. */
const getLiveDataItem = ({
  chartData,
  currentPrice,
  hasIntradayData,
}: Input): ChartPoint | undefined => {
  const last = chartData.at(-1);
  if (!last || !currentPrice || !hasIntradayData) return undefined;
  const time = toTime(last.timestamp);
  const former = chartData.at(-2);
  // Until the first session of a year, its chart has only the last close.
  const step = former ? time - toTime(former.timestamp) : 5 * MINUTE;
  const timestamp = new Date(time + step).toISOString();
  return { ...last, live: true, timestamp, value: currentPrice };
};

export const useLiveItem = createUseLiveItem(getLiveDataItem);
