type Row = {
  size: number;
  /** The share of a picture that covers the one before. */
  offset: number;
  /** The number of pictures. */
  total: number;
  /** The number of places in the row, including the one for the counter. */
  count?: number;
  width: number;
};

/** How many pictures a row shows, how many it only counts, and how wide it is. */
export const getStackedLayout = ({ size, offset, total, count, width }: Row) => {
  const overlap = size * offset;
  const step = size - overlap;
  const slots = count || Math.floor((width - overlap) / step);
  const shown = total > slots ? Math.max(slots - 1, 0) : total;
  const hidden = total - shown;
  return { overlap, shown, hidden, maxWidth: size + step * (hidden > 0 ? shown + 1 : shown) };
};
