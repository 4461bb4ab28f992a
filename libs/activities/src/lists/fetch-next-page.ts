type List = { results?: readonly unknown[] | null; hasMore?: boolean | null } | null | undefined;

interface NextPage {
  /** How many entries the list has that the API counts, too. */
  offset: number;
  /** Asks for the page that begins there. */
  fetchPage: (offset: number) => Promise<List>;
  /** As it is shown by now. */
  getList: () => List;
}

/**
 * Continues a list of which the API counts the entries from the newest on. Whatever was written
 * meanwhile pushes known entries into the next page: then the one after that is asked for, too, or a
 * list that has reached its end on the screen would never hear of more.
 */
export const fetchNextPage = async ({ offset, fetchPage, getList }: NextPage) => {
  const length = getLength(getList());
  let next = offset;
  let received: number;
  do {
    // The list itself tells of a failure.
    received = getLength(await fetchPage(next).catch(() => null));
    next += received;
  } while (received > 0 && getList()?.hasMore && getLength(getList()) === length);
};

const getLength = (list: List) => list?.results?.length ?? 0;
