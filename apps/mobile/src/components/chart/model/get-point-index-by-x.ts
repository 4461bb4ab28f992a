import { type Series, toTime } from './point';
import { findIndex, type Scale } from './scale';

/** The first point at or after a place, else the last one; −1 when there is none. */
export const getPointIndexByX = (data: Series, scaleX: Scale, x: number, offset = 0) => {
  const time = Math.trunc(scaleX.invert(Math.round(x - offset)));
  const index = findIndex(data, ({ timestamp }) => toTime(timestamp) >= time);
  return Math.min(index, data.length - 1);
};
