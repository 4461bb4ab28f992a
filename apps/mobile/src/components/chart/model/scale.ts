/** Converts a value to a position in the chart, and back with `invert`. */
export type Scale = {
  (value: number): number;
  invert: (place: number) => number;
};

/** Maps each value to the position at the same index, and interpolates between the values. */
export const createScale = (values: readonly number[], places: readonly number[]): Scale =>
  Object.assign(interpolate(values, places), { invert: interpolate(places, values) });

const interpolate = (from: readonly number[], to: readonly number[]) => {
  const isFalling = (from[0] ?? 0) > (from.at(-1) ?? 0);
  const [starts, ends] = isFalling ? [[...from].reverse(), [...to].reverse()] : [from, to];
  const last = starts.length - 2;
  return (value: number) => {
    if (!Number.isFinite(value)) return Number.NaN;
    const next = findIndex(starts, (start) => start > value);
    // Values outside the range are extrapolated.
    const index = Math.min(Math.max(next - 1, 0), last);
    const [start = 0, end = 0] = starts.slice(index, index + 2);
    const [low = 0, high = 0] = ends.slice(index, index + 2);
    const share = start === end ? 0.5 : (value - start) / (end - start);
    return low + share * (high - low);
  };
};

/** Binary search: index of the first item for which the condition holds, else the list's length. */
export const findIndex = <Item>(items: readonly Item[], holds: (item: Item) => boolean) => {
  let low = 0;
  let high = items.length;
  while (low < high) {
    const middle = Math.floor((low + high) / 2);
    if (holds(items[middle] as Item)) high = middle;
    else low = middle + 1;
  }
  return low;
};
