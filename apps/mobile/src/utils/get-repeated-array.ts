/** Repeats an item, or all entries of a list. */
export const getRepeatedArray = <Item>(item: Item | readonly Item[], count: number): Item[] =>
  Array.from({ length: count }, () => item).flat() as Item[];
