import { getBerlinDay, setBerlinTime } from '@korvane/instruments';
import { Logger } from '@korvane/utils';
import { uniqBy } from 'es-toolkit/array';
import type { ChartRange } from './chart-range';
import { type Series, toTime } from './point';
import { createScale, type Scale } from './scale';

type Interval = readonly [start: number, end: number];

/** About how many points are drawn. Longer series may have their points at equal distances. */
export const MAX_POINTS = 150;

type Options = {
  chartRange: ChartRange;
  hasCryptoData?: boolean;
  livePointTimestamp?: string;
  timeseries: Series;
  width: number;
};

/** Leaves out nights, weekends and holidays, unless there is trading around the clock. */
export const getScaleX = ({
  chartRange,
  hasCryptoData = false,
  livePointTimestamp,
  timeseries,
  width,
}: Options): Scale => {
  const [start, end] = chartRange.map(toTime) as [number, number];
  const times = timeseries.map(({ timestamp }) => toTime(timestamp));
  const allTimes = livePointTimestamp ? [...times, toTime(livePointTimestamp)] : times;
  const last = allTimes.at(-1) ?? 0;

  // The chart range has no fractions of a second.
  const endsWithSeries = Math.floor(last / 1000) * 1000 === end;
  if (endsWithSeries && times.length >= MAX_POINTS) {
    return createScale(
      allTimes,
      allTimes.map((_, index) => (index * width) / times.length),
    );
  }
  const gaps = hasCryptoData ? [] : getNonTradablePeriods(allTimes);
  return createScaleWithGaps([start, end], gaps, width);
};

/** The gaps from each evening to the next morning with prices. */
export const getNonTradablePeriods = (times: readonly number[]): Interval[] => {
  try {
    const days = uniqBy(times, getBerlinDay);
    return days
      .slice(1)
      .map((next, index) => [
        setBerlinTime(days[index] ?? next, 23, 0),
        setBerlinTime(next, 7, 30),
      ]);
  } catch (error) {
    Logger.error(error);
    return [];
  }
};

const createScaleWithGaps = ([start, end]: Interval, gaps: Interval[], width: number): Scale => {
  const bounds = [start, ...gaps.flat().map((time) => Math.min(Math.max(time, start), end)), end];
  // Every second interval is a gap, which adds nothing to the open time.
  let open = 0;
  const openUntil = bounds.map((time, index) => {
    if (index % 2 === 1) open += time - (bounds[index - 1] ?? time);
    return open;
  });
  return open > 0
    ? createScale(
        bounds,
        openUntil.map((time) => (time / open) * width),
      )
    : createScale([start, end], [0, width]);
};
