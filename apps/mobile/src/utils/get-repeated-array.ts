/** The item so many times over; a list gives its entries. */
export const getRepeatedArray = <Item>(item: Item | readonly Item[], count: number): Item[] =>
  Array.from({ length: count }, () => item).flat() as Item[];
