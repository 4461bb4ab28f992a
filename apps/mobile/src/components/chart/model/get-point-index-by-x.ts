import { type Series, toTime } from './point';
import { findIndex, type Scale } from './scale';

/** Index of the first point at or after a position, else of the last point; −1 without points. */
export const getPointIndexByX = (data: Series, scaleX: Scale, x: number, offset = 0) => {
  const time = Math.trunc(scaleX.invert(Math.round(x - offset)));
  const index = findIndex(data, ({ timestamp }) => toTime(timestamp) >= time);
  return Math.min(index, data.length - 1);
};
