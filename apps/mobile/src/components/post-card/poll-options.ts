import type { PostBodyRecord } from './post-types';

/** The options of a post's poll with their votes, and the total number of votes. */
export const getOptions = (
  securities: PostBodyRecord['securities'],
  votes: PostBodyRecord['votes'],
) => ({
  options: (securities ?? []).flatMap(({ instrument }) => {
    if (!instrument) return [];
    // The field `isin` contains the symbol.
    const tally = votes?.find(({ isin }) => isin === instrument.symbol);
    return [{ instrument, countVotes: tally?.count ?? 0 }];
  }),
  allVotes: (votes ?? []).reduce((sum, { count }) => sum + count, 0),
});
