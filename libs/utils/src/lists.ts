/** Like `Array.includes`, but the value may have a wider type than the items. */
export const includes = <Item extends Wide, Wide>(
  list: readonly Item[],
  value: Wide,
): value is Item => (list as readonly Wide[]).includes(value);

export const hasStringInArray = (list: readonly string[], text: string): boolean =>
  list.includes(text);

type Predicate<T> = (item: T) => boolean;

export const filter = <T>(list: readonly T[], predicate: Predicate<T>): T[] =>
  list.filter((item) => predicate(item));

/** Applies only those filters whose condition is true. */
export const combineFilters = <T>(
  list: readonly T[],
  filters: readonly (readonly [condition: boolean, predicate: Predicate<T>])[],
): T[] =>
  list.filter((item) => filters.every(([condition, accepts]) => !condition || accepts(item)));

/** Adds a page to a list. Items that were loaded before from its offset on are dropped. */
export const getPaginatedList = <T>(
  page: readonly T[],
  previous: readonly T[],
  offset: number,
): T[] => [...previous.slice(0, offset), ...page];
