import { sumBy } from 'es-toolkit/math';
import type { PostBodyRecord } from './post-types';

/**
 * The options of a post's poll with their votes, and the total number of these. Votes for
 * instruments that no longer exist don't count.
 */
export const getOptions = (
  securities: PostBodyRecord['securities'],
  votes: PostBodyRecord['votes'],
) => {
  const options = (securities ?? []).flatMap(({ instrument }) => {
    if (!instrument) return [];
    // The field `isin` contains the symbol.
    const tally = votes?.find(({ isin }) => isin === instrument.symbol);
    return [{ instrument, countVotes: tally?.count ?? 0 }];
  });
  return { options, allVotes: sumBy(options, ({ countVotes }) => countVotes) };
};
