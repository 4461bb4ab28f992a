export const moveTo = <Item>(items: readonly Item[], from: number, to: number): Item[] => {
  const rest = items.filter((_, index) => index !== from);
  return [...rest.slice(0, to), ...items.slice(from, from + 1), ...rest.slice(to)];
};

/** Where a row belongs that was moved so far down, or up: each neighbour gives way at its middle. */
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

/** How far the top of a row comes when it passes those between two places. */
export const getWay = (heights: readonly number[], from: number, to: number) => {
  const passed = from < to ? heights.slice(from + 1, to + 1) : heights.slice(to, from);
  const way = passed.reduce((sum, height) => sum + height, 0);
  return from < to ? way : -way;
};
