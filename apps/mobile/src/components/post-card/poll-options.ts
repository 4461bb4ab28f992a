import type { PostBodyRecord } from './post-types';

/** What a post's poll offers, with the votes for each, and how many there are in all. */
export const getOptions = (
  securities: PostBodyRecord['securities'],
  votes: PostBodyRecord['votes'],
) => ({
  options: (securities ?? []).flatMap(({ instrument }) => {
    if (!instrument) return [];
    // Votes name an instrument by its symbol, whatever the field is called.
    const tally = votes?.find(({ isin }) => isin === instrument.symbol);
    return [{ instrument, countVotes: tally?.count ?? 0 }];
  }),
  allVotes: (votes ?? []).reduce((sum, { count }) => sum + count, 0),
});
