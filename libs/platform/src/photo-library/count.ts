/**
 * Counts photos by binary search, because the system doesn't count them. `hasMore` says whether
 * there are more than the given number. For 10,000 photos it is called 28 times.
 */
export const count = async (hasMore: (number: number) => Promise<boolean>): Promise<number> => {
  let most = 0;
  while (await hasMore(most)) most = most * 2 + 1;
  let least = Math.ceil(most / 2);
  while (least < most) {
    const middle = Math.floor((least + most) / 2);
    if (await hasMore(middle)) least = middle + 1;
    else most = middle;
  }
  return least;
};
