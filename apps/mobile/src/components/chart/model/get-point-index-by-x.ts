import { bisector } from 'd3-array';
import { type ChartPoint, type Series, toTime } from './point';
import type { ScaleX } from './scale-x';

const { left: findFrom } = bisector(({ timestamp }: ChartPoint) => toTime(timestamp));

/** The first point at or after a place, else the last one; −1 when there is none. */
export const getPointIndexByX = (data: Series, scaleX: ScaleX, x: number, offset = 0) => {
  const time = scaleX.invert(Math.round(x - offset)).getTime();
  return Math.min(findFrom(data, time), data.length - 1);
};
