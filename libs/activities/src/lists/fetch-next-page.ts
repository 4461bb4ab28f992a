interface NextPage {
  /** How many entries the list has that the API counts, too. */
  offset: number;
  /** Asks for the page that begins there, and tells how many entries came. */
  fetchPage: (offset: number) => Promise<number>;
  /** How many entries are shown, and whether more may follow. */
  getList: () => { length: number; hasMore: boolean };
}

/**
 * Continues a list of which the API counts the entries from the newest on. Whatever was written
 * meanwhile pushes known entries into the next page: then the one after that is asked for, too, or a
 * list that has reached its end on the screen would never hear of more.
 */
export const fetchNextPage = async ({ offset, fetchPage, getList }: NextPage) => {
  const { length } = getList();
  let next = offset;
  let received: number;
  do {
    // The list itself tells of a failure.
    received = await fetchPage(next).catch(() => 0);
    next += received;
  } while (received > 0 && getList().hasMore && getList().length === length);
};
