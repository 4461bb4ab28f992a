import type { Nullish } from '@korvane/utils';
import type { ChartRange } from './chart-range';
import { type ChartPoint, type Series, toTime } from './point';
import type { Scale } from './scale';

export type Scales = Record<'scaleX' | 'scaleY', Scale>;

/** SVG path through the points of a series. */
export const getTimeseriesLine = (points: Series, { scaleX, scaleY }: Scales) =>
  draw(points.map(({ timestamp, value }) => [scaleX(toTime(timestamp)), scaleY(value)]));

/** SVG path of the threshold across the whole chart. */
export const getThresholdLine = (
  threshold: number | Nullish,
  chartRange: ChartRange,
  { scaleX, scaleY }: Scales,
) => {
  if (typeof threshold !== 'number') return null;
  return draw(chartRange.map((timestamp) => [scaleX(toTime(timestamp)), scaleY(threshold)]));
};

/** SVG path from the last point of the series to the live price. */
export const getLivePointLine = (liveItem: ChartPoint | Nullish, points: Series, scales: Scales) =>
  liveItem ? getTimeseriesLine([...points.slice(-1), liveItem], scales) : null;

/** Skips points without a position, such as those without a value. A single point becomes a dot. */
const draw = (places: [x: number, y: number][]) => {
  const known = places
    .filter(([x, y]) => Number.isFinite(x) && Number.isFinite(y))
    .map(([x, y]) => `${round(x)},${round(y)}`);
  if (known.length === 0) return '';
  return `M${(known.length === 1 ? [known, known] : known).join('L')}`;
};

const round = (length: number) => Math.round(length * 100) / 100;
