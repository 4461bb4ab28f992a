/*
 * Defines the accounts that a new sandbox starts with and turns them into full account records.
 * The list here holds the accounts for signing in, each set up for a different situation, such as
 * an unfinished onboarding, a private profile or no password. The members of the community are
 * appended when the records are created. Entries state only what differs from the common values,
 * which createSeedAccounts supplies.
 */
import { type Account, createAccount, createProfile } from '../accounts/account.ts';
import { createWatchlist } from '../accounts/watchlist.ts';
import { communityAccounts } from './community.ts';
import type { SeedAccount } from './seed-account.ts';

/**
 * Accounts that name no password of their own get the hash below, which belongs to this text.
 * Whoever changes one has to change the other.
 */
export const SEED_PASSWORD = 'Invest2026!';
/** The hash of the password. Computing it is slow, and tests start many sandboxes. */
const SEED_PASSWORD_HASH =
  '73656564736565647365656473656564:370c1f919779357f36443a9781797ec4e5aefbe3afa5593515e8b7b1997a26b329f78d7e876d0e86100235c501a680168f43034e0185826441d3a38c5b1d7dd3';

/** Members with posts have seen these tours. */
const SEEN_TOOLTIPS = ['add_trade', 'share_portfolio', 'increase_reach'].map((name) => ({
  category: 'post_creation',
  name,
  viewed: true,
}));

/** The accounts for signing in, and what each is for. */
export const seedAccounts: SeedAccount[] = [
  {
    email: 'demo@example.com',
    first_name: 'Clara',
    landing: 'DASHBOARD',
    last_name: 'Brandt',
    profile: createProfile({
      description: 'Long-term investor. I like index funds and companies that pay every year.',
      is_public: true,
      username: 'clara.brandt',
      verified: true,
    }),
    purpose: 'two portfolios with five years of transactions',
    watchlist: createWatchlist([
      'US67066G1040',
      'NL0010273215',
      'BTC',
      'IE00B4L5Y983',
      'DE0008469008',
      'US88160R1014',
      'DE0007030009',
      'US78378X1072',
      'XC0009655157',
      'LU1778762911',
      'ETH',
      'DE000A1EWWW0',
    ]),
  },
  {
    email: 'new@example.com',
    first_name: 'Jonas',
    landing: 'FEED',
    last_name: 'Keller',
    profile: createProfile({ is_public: true, username: 'jonas.keller' }),
    purpose: 'only the sample portfolio; starts with the feed, and is shown how to write a post',
    tooltips: [],
  },
  {
    email: 'fresh@example.com',
    first_name: 'Mira',
    last_name: 'Novak',
    onboarding: { goal: null, status: 'PICK_INTERESTS' },
    purpose: 'in the middle of the onboarding',
    tags: ['dividends', 'news'],
    tooltips: [],
  },
  {
    email: 'private@example.com',
    first_name: 'Henrik',
    landing: 'WATCHLIST',
    last_name: 'Lund',
    profile: createProfile({
      avatar: '/faces/short-blond-light-beard-50.svg',
      username: 'henrik.lund',
    }),
    purpose: 'has a private profile; starts with the watchlist',
    watchlist: createWatchlist(['DE0008404005', 'US0378331005', 'BTC', 'CH0038863350']),
  },
  {
    email: 'moderator@example.com',
    first_name: 'Sofia',
    landing: 'FEED',
    last_name: 'Marino',
    profile: createProfile({
      avatar: '/faces/long-black-tan-glasses-51.svg',
      is_moderator: true,
      is_public: true,
      username: 'sofia.marino',
    }),
    purpose: 'is a moderator',
  },
  {
    connections: [{ provider: 'google', subject: 'social@example.com' }],
    email: 'social@example.com',
    first_name: 'Lea',
    landing: 'DASHBOARD',
    last_name: 'Fischer',
    password: null,
    profile: createProfile({
      avatar: '/faces/bob-red-light-52.svg',
      is_public: true,
      username: 'lea.fischer',
    }),
    purpose: 'has no password, only a Google account',
  },
];

/**
 * The ids are the positions in the joined list, starting at 1, with the accounts above before the
 * community. Inserting an account in the middle therefore shifts the ids of all that follow, and
 * with them the follows, whose chances are derived from the ids.
 */
export function createSeedAccounts(now: Date): Account[] {
  return [...seedAccounts, ...communityAccounts].map(({ purpose: _, ...known }, index) =>
    createAccount(known.email, now, {
      id: String(index + 1),
      created: new Date(Date.UTC(now.getUTCFullYear() - 3, 0, 15 + index, 18)).toISOString(),
      email_confirmed: true,
      onboarding: { goal: null, status: 'COMPLETED' },
      password: SEED_PASSWORD_HASH,
      // Copied, because members change these records.
      ...structuredClone({ tooltips: SEEN_TOOLTIPS, ...known }),
    }),
  );
}
