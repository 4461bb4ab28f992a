import type { Account } from '../../accounts/account.ts';
import { addMonths, DAY_MS } from '../../calendar.ts';
import type { Portfolio } from '../../portfolios/portfolio.ts';
import { createPost, type Post } from '../post.ts';
import { chance } from './chance.ts';
import { codeOf } from './codes.ts';

/** Only trades of the last months get posts. There are few sales, so their period is longer. */
const TRADES: Partial<Record<string, { activity_type: string; months: number }>> = {
  BUYING: { activity_type: 'BUY_TRANSACTION', months: 6 },
  SELLING: { activity_type: 'SELL_TRANSACTION', months: 20 },
};
const WATCHED_FOR_DAYS = 90;
/** The share of watchlist items that get a post. */
const NEWLY_WATCHED = 0.25;

/** The posts that the system writes when members trade or add an instrument to their watchlist. */
export function reportDeeds(
  accounts: readonly Account[],
  portfolios: readonly Portfolio[],
  now: Date,
): Post[] {
  return accounts.flatMap((account) => [
    ...portfolios
      .filter(({ is_sample, owner }) => owner === account.id && !is_sample)
      .flatMap((portfolio) => reportTrades(account, portfolio, now)),
    ...reportWatched(account, now),
  ]);
}

function reportTrades(account: Account, { transactions }: Portfolio, now: Date): Post[] {
  const today = Math.floor(now.getTime() / DAY_MS);
  // Only the latest purchase and the latest sale of an instrument get a post, because a savings
  // plan buys every month.
  const told = new Set<string>();
  return transactions.toReversed().flatMap(({ id, isin, timestamp, transaction_type }) => {
    const trade = TRADES[transaction_type];
    const deed = `${transaction_type} ${isin}`;
    if (
      !trade ||
      Date.parse(timestamp) < addMonths(today, -trade.months) * DAY_MS ||
      told.has(deed)
    ) {
      return [];
    }
    told.add(deed);
    return createPost({
      ...writtenFor(account, trade.activity_type, isin),
      created: timestamp,
      transaction: { id, covered: true },
    });
  });
}

function reportWatched(account: Account, now: Date): Post[] {
  return account.watchlist.items
    .filter(({ is_default, isin }) => !is_default && chance(account.email, isin) < NEWLY_WATCHED)
    .map(({ isin }) => {
      const age = chance(account.email, isin, 'since') * WATCHED_FOR_DAYS * DAY_MS;
      return createPost({
        ...writtenFor(account, 'ADD_WATCHLIST', isin),
        created: new Date(now.getTime() - age).toISOString(),
      });
    });
}

function writtenFor({ email, id, profile }: Account, activity_type: string, symbol: string) {
  return {
    id: 0,
    access_type: profile?.is_public ? ('PUBLIC' as const) : ('PRIVATE' as const),
    activity_type,
    code: codeOf(email, activity_type, symbol),
    owner: id,
    source: 'SYSTEM' as const,
    symbols: [symbol],
  };
}
