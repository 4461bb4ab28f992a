/*
 * Makes a list of trades for the instruments of a market, with prices near its closes and amounts
 * that look like those of a private investor. All choices draw from one generator, so adding,
 * removing or reordering a draw changes the trades that follow.
 */
import { DAY_MS, dayNumber } from '../../calendar.ts';
import type { Market } from '../../market/market.ts';
import type { Transaction, TransactionType } from '../transaction.ts';

/**
 * Repeated entries act as weights: 5 of 12 trades are purchases and 3 are sales on average.
 */
const TYPES: TransactionType[] = [
  ...Array<TransactionType>(5).fill('BUYING'),
  ...Array<TransactionType>(3).fill('SELLING'),
  'DIVIDEND',
  'COUPON',
  'INTEREST',
  'REWARD',
];

/** The same seed gives the same trades. Some sell more units than were bought. */
export function createRandomTrades(
  market: Market,
  { count, from, seed, until }: { count: number; from: string; seed: number; until: string },
): Transaction[] {
  const random = createRandom(seed);
  const choose = <Item>(items: readonly Item[]) =>
    items[Math.floor(random() * items.length)] as Item;
  const [first, last] = [dayNumber(from), dayNumber(until)];
  return Array.from({ length: count }, (): Transaction => {
    const { currency, symbol } = choose(market.instruments);
    const time = first * DAY_MS + random() * (last - first) * DAY_MS;
    // Instruments without a close on that day get a price of 100.
    const price = market.closeOn(symbol, Math.floor(time / DAY_MS)) ?? 100;
    const transaction_type = choose(TYPES);
    const isIncome = ['DIVIDEND', 'COUPON', 'INTEREST'].includes(transaction_type);
    return {
      costs: (random() * 10).toFixed(2),
      costs_currency: 'EUR',
      isin: symbol,
      price: (price * (isIncome ? 0.01 : 0.98 + random() * 0.04)).toFixed(6),
      price_currency: currency,
      taxes: (random() * 5).toFixed(2),
      taxes_currency: 'EUR',
      timestamp: new Date(time).toISOString(),
      transaction_type,
      units: ((10 + random() * 2000) / price).toFixed(6),
    };
  });
}

function createRandom(seed: number): () => number {
  let state = seed;
  return () => {
    // The shift by 0 keeps the state an unsigned 32-bit number. Divided by 2 ** 32, it stays below
    // 1, so an index made from it can't exceed its list.
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}
