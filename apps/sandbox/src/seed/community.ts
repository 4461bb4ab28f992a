/*
 * Turns the list of members into accounts and portfolios for the sandbox. Both lists are built
 * from the same members in the same order, and a portfolio finds its owner by that shared index.
 * What a member watches and holds is picked by numbers derived from the username, so renaming a
 * member changes both.
 */
import { createProfile } from '../accounts/account.ts';
import { createWatchlist } from '../accounts/watchlist.ts';
import { chance, sortBy } from '../activities/seed/chance.ts';
import { seedOf } from '../market/walk.ts';
import type { SeededTrade } from '../portfolios/investing.ts';
import { type Member, members, type Taste } from './members.ts';
import type { SeedPortfolio } from './portfolios.ts';
import type { SeedAccount } from './seed-account.ts';

/**
 * A symbol may stand in several lists. Purchases come from the list of the member's taste alone,
 * watchlists from all of them together.
 */
const TASTES: Record<Taste, string[]> = {
  coins: ['BTC', 'ETH', 'SOL', 'US19260Q1076', 'US67066G1040', 'US88160R1014', 'IE00B4L5Y983'],
  dividends: [
    'US1912161007',
    'US7427181091',
    'DE0008404005',
    'US4781601046',
    'CH0038863350',
    'US7561091049',
    'IE00B8GKDB10',
  ],
  funds: ['IE00B4L5Y983', 'IE00B3RBWM25', 'IE00BKM4GZ66', 'IE00B5BMR087', 'US0378331005', 'BTC'],
  home: [
    'DE0007236101',
    'FR0000121014',
    'NL0010273215',
    'IT0003128367',
    'GB0009895292',
    'DK0062498333',
    'IE00B4L5Y983',
  ],
  technology: [
    'US0378331005',
    'US5949181045',
    'US67066G1040',
    'NL0010273215',
    'DE0007164600',
    'US02079K3059',
    'IE00B53SZB19',
  ],
};

const POSITIONS = 3;
/** The longest time since a purchase, in years. */
const LONGEST = 5;

export const communityAccounts: SeedAccount[] = members.map((member) => {
  // The first word is the first name, and all the others form the last name, which is empty for a
  // single word.
  const [first_name = '', ...others] = member.name.split(' ');
  return {
    country: member.country,
    email: member.account?.email ?? `${member.username}@members.example`,
    feed_languages: member.languages,
    first_name,
    language: member.languages[0],
    last_name: others.join(' '),
    // Accounts without a password can't be used for signing in.
    ...(!member.account && { password: null }),
    profile: createProfile({
      avatar: member.face ? `/faces/${member.face}.svg` : null,
      description: member.about,
      is_public: member.flag !== 'private',
      username: member.username,
      verified: member.flag === 'verified',
      website: member.website ?? null,
    }),
    purpose: member.account?.purpose,
    suspended: member.flag === 'suspended',
    watchlist: createWatchlist(choose(member, 'watches', Object.values(TASTES).flat(), 6)),
  };
});

/**
 * Each member has only three purchases, because the figures of all members are computed at the
 * start. The last one can be up to five years old.
 */
export const communityPortfolios: SeedPortfolio[] = members.map((member, index) => ({
  owner: communityAccounts[index]?.email ?? '',
  name: 'Portfolio',
  deeds: choose(member, 'holds', TASTES[member.taste], POSITIONS).map(
    (symbol, place): SeededTrade => {
      // Decides the age and the amount of the purchase, separately for each symbol.
      const number = seedOf(`${member.username} ${symbol}`);
      const years = place === POSITIONS - 1 ? number % LONGEST : 0;
      // The age is in months. Without the extra years, the places cover 1 to 4, 5 to 8 and 9 to
      // 12, so they never overlap. For 1234 at the last place, it's 4 × 12 + 1 + 8 + 2 = 59 months
      // and an amount of 200 + 2 × 50 = 300. The limits are 60 months and 1550.
      return [years * 12 + 1 + place * 4 + (number % 4), 'buys', symbol, 200 + (number % 28) * 50];
    },
  ),
}));

/** Chooses different items for each member, but the same after each start. */
function choose({ username }: Member, why: string, symbols: string[], count: number): string[] {
  // The set removes symbols that several lists share, or one could be chosen twice. The reason is
  // part of the chance, so watching and holding have orders of their own.
  return sortBy([...new Set(symbols)], (symbol) => chance(username, why, symbol)).slice(0, count);
}
