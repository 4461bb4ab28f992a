type Range = readonly [start: number, end: number];

/**
 * Maps a value linearly from one range to another. If the first range is empty, returns the middle.
 */
export const interpolate = (value: number, [start, end]: Range, [low, high]: Range): number =>
  low + (high - low) * (start === end ? 0.5 : (value - start) / (end - start));
