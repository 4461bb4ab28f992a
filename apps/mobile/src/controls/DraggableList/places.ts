export const moveItem = <Item>(items: readonly Item[], from: number, to: number): Item[] => {
  const rest = items.filter((_, index) => index !== from);
  return [...rest.slice(0, to), ...items.slice(from, from + 1), ...rest.slice(to)];
};

/**
 * The new index of a row that was dragged down by `distance`, or up if it is negative. The row
 * changes places with the next one when it has passed the middle of that row.
 */
export const findPlace = (heights: readonly number[], from: number, distance: number) => {
  const step = distance < 0 ? -1 : 1;
  let left = Math.abs(distance);
  let place = from;
  for (let next = heights[place + step]; next !== undefined && left > next / 2; ) {
    left -= next;
    place += step;
    next = heights[place + step];
  }
  return place;
};

/**
 * How far a row moves between two places: the height of all rows in between, negative for a move
 * up.
 */
export const getDistance = (heights: readonly number[], from: number, to: number) => {
  const passed = from < to ? heights.slice(from + 1, to + 1) : heights.slice(to, from);
  const distance = passed.reduce((sum, height) => sum + height, 0);
  return from < to ? distance : -distance;
};
