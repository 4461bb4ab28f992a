interface Place {
  isin: string;
  order: number;
}

/** Moves one item to a place, counted from 0. An item that isn't in the list changes nothing. */
export const getReorderedList = <Item extends { isin: string }>(
  list: readonly Item[],
  { isin, order }: Place,
) => {
  const moved = list.filter((item) => item.isin === isin);
  const others = list.filter((item) => item.isin !== isin);
  return [...others.slice(0, order), ...moved, ...others.slice(order)].map((item, place) => ({
    ...item,
    order: place,
  }));
};
