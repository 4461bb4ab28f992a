interface Place {
  isin: string;
  order: number;
}

/** The list with one item moved to a place, counted from 0; what isn't on it moves nothing. */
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
