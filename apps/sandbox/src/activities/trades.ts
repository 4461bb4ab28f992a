import type { ApiContext } from '../api/subject.ts';
import { DAY_MS } from '../calendar.ts';
import type { Market } from '../market/market.ts';
import type { Portfolio, Transaction } from '../portfolios/portfolio.ts';
import { toAnswer } from '../portfolios/transaction-lists.ts';
import type { Post } from './post.ts';
import type { Reader } from './reader.ts';

interface Trade {
  portfolio: Portfolio;
  transaction: Transaction;
}

export function tradeOf(
  { owner, transaction: told }: Pick<Post, 'owner' | 'transaction'>,
  { store }: ApiContext,
): Trade | undefined {
  for (const portfolio of told ? store.state.portfolios : []) {
    const transaction =
      portfolio.owner === owner && portfolio.transactions.find(({ id }) => id === told?.id);
    if (transaction) {
      return { portfolio, transaction };
    }
  }
  return undefined;
}

/** A trade as others see it. Prices are public, except those of custom instruments. */
export function readTrade(post: Post, { account }: Reader, context: ApiContext) {
  const trade = tradeOf(post, context);
  if (!trade) {
    return null;
  }
  const isCoveredElsewhere = isSharedCovered(trade.portfolio, context);
  const covered = isCoveredElsewhere || post.transaction?.covered !== false;
  const isHidden = covered && account?.id !== post.owner;
  const { id, instrument, isin, price, price_currency, security_name, ...told } = toAnswer(
    trade.portfolio,
    trade.transaction,
    context,
  );
  return {
    id,
    covered_amount: covered,
    gains: readGains(trade, context.market),
    instrument,
    isin,
    prevent_show_amount: isCoveredElsewhere,
    price: isHidden && !context.market.find(isin) ? null : price,
    price_currency,
    security_name,
    source: told.source,
    timestamp: told.timestamp,
    transaction_type: told.transaction_type,
    units: isHidden ? null : told.units,
  };
}

/**
 * Whether the portfolio is shared with hidden amounts. Viewers know the proportions of its
 * positions, so one real amount would reveal all others.
 */
function isSharedCovered(
  { owner, use_for_aggregation, uuid }: Portfolio,
  { store }: ApiContext,
): boolean {
  return store.state.shares.some(
    ({ cover, owner: sharer, portfolio }) =>
      sharer === owner &&
      cover !== null &&
      (portfolio === null ? use_for_aggregation : portfolio === uuid),
  );
}

/** The relative gain of a sale, with the times of the first purchase and of the sale. */
function readGains({ portfolio, transaction }: Trade, market: Market) {
  if (transaction.transaction_type !== 'SELLING') {
    return null;
  }
  const { isin, timestamp } = transaction;
  const bought = portfolio.transactions.filter(
    (other) =>
      other.isin === isin && other.transaction_type === 'BUYING' && other.timestamp < timestamp,
  );
  const [first] = bought;
  // Converts units from before a split.
  const growth = (time: string) => market.unitsSince(isin, Math.floor(Date.parse(time) / DAY_MS));
  const units = sum(bought.map((one) => Number(one.units) * growth(one.timestamp)));
  const paid = sum(bought.map((one) => Number(one.units) * Number(one.price)));
  const price = Number(transaction.price) / growth(timestamp);
  return first && paid > 0
    ? { created: first.timestamp, relative: (price * units) / paid - 1, sold: timestamp }
    : null;
}

function sum(values: readonly number[]): number {
  return values.reduce((total, value) => total + value, 0);
}
