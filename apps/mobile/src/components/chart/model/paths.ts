import type { Nullish } from '@korvane/utils';
import type { ChartRange } from './chart-range';
import { type ChartPoint, type Series, toTime } from './point';
import type { Scale } from './scale';

export type Scales = Record<'scaleX' | 'scaleY', Scale>;

/** The points of a series in their order, joined by straight lines. */
export const getTimeseriesLine = (points: Series, { scaleX, scaleY }: Scales) =>
  draw(points.map(({ timestamp, value }) => [scaleX(toTime(timestamp)), scaleY(value)]));

/** What the series is measured against, across the whole chart. */
export const getThresholdLine = (
  threshold: number | Nullish,
  chartRange: ChartRange,
  { scaleX, scaleY }: Scales,
) => {
  if (typeof threshold !== 'number') return null;
  return draw(chartRange.map((timestamp) => [scaleX(toTime(timestamp)), scaleY(threshold)]));
};

/** From the end of the series to the price of now. */
export const getLivePointLine = (liveItem: ChartPoint | Nullish, points: Series, scales: Scales) =>
  liveItem ? getTimeseriesLine([...points.slice(-1), liveItem], scales) : null;

/** Leaves out what has no place, such as a point without a value. A single point is a dot. */
const draw = (places: [x: number, y: number][]) => {
  const known = places
    .filter(([x, y]) => Number.isFinite(x) && Number.isFinite(y))
    .map(([x, y]) => `${round(x)},${round(y)}`);
  if (known.length === 0) return '';
  return `M${(known.length === 1 ? [known, known] : known).join('L')}`;
};

const round = (length: number) => Math.round(length * 100) / 100;
