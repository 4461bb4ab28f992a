type List = { results?: readonly unknown[] | null; hasMore?: boolean | null } | null | undefined;

interface NextPage {
  /** The number of entries that the API knows. */
  offset: number;
  /** Loads the page that starts at `offset`. */
  fetchPage: (offset: number) => Promise<List>;
  /** Returns the list as it is now. */
  getList: () => List;
}

/**
 * Loads the next page of a list that starts with the newest entries. New entries move known ones to
 * the next page. If a page contains only known entries, the following one is loaded too, because a
 * list whose length doesn't change requests no more pages.
 */
export const fetchNextPage = async ({ offset, fetchPage, getList }: NextPage) => {
  const length = getLength(getList());
  let next = offset;
  let received: number;
  do {
    // The list shows the error.
    received = getLength(await fetchPage(next).catch(() => null));
    next += received;
  } while (received > 0 && getList()?.hasMore && getLength(getList()) === length);
};

const getLength = (list: List) => list?.results?.length ?? 0;
