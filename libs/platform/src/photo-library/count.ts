/**
 * How many there are of what can't be counted, only looked at one by one: `hasMore` says whether
 * there are more than that. Ten thousand take 28 looks.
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
