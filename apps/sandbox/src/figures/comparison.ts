import { BASELINES } from '../market/periods.ts';
import type { Book } from './book.ts';
import type { Terms } from './entry.ts';
import { readPerformance } from './performance.ts';
import { splitsBetween } from './splits.ts';
import { currentValue } from './valuation.ts';

interface ComparisonPoint {
  timestamp: string;
  values: Record<string, number>;
}

interface Compared {
  /** By their name in the answer. */
  books: Readonly<Record<string, Book>>;
  symbols: readonly string[];
}

const MOST_DAYS = 3650;

/** Instruments and portfolios as indices, which are all 100 at the last close before the period. */
export function compare(
  { books, symbols }: Compared,
  period: string,
  terms: Omit<Terms, 'taxes'>,
  now: number,
): ComparisonPoint[] {
  const { calendar, today } = terms;
  const baseline = BASELINES.get(period)?.(today) ?? today;
  const days = Math.min(today - baseline, MOST_DAYS);
  const courses = [
    ...symbols.map((symbol) => [symbol, indexPrices(symbol, days, terms, now)] as const),
    ...Object.entries(books).map(([id, book]) => [id, indexReturns(book, days, now)] as const),
  ];
  return Array.from({ length: days + 1 }, (_, index) => {
    const time = index < days ? calendar.endOf(today - days + index) : now;
    return {
      timestamp: new Date(Math.floor(time / 1000) * 1000).toISOString(),
      values: Object.fromEntries(courses.map(([id, course]) => [id, course[index] ?? 100])),
    };
  });
}

/** Prices are corrected for splits. Days before the first price have the value 100. */
function indexPrices(
  symbol: string,
  days: number,
  { prices, today }: Omit<Terms, 'taxes'>,
  now: number,
): number[] {
  const splits = splitsBetween(prices.market.find(symbol)?.splits, today - days, today);
  const values = Array.from({ length: days + 1 }, (_, index) => {
    const day = today - days + index;
    const price = day < today ? prices.closeOn(symbol, day) : prices.newest(symbol, now)?.value;
    return splits.reduce(
      (value, split) => (split.day <= day ? value * split.ratio : value),
      price ?? Number.NaN,
    );
  });
  const first = values.find((value) => value > 0) ?? 1;
  return values.map((value) => (value > 0 ? (100 * value) / first : 100));
}

/** Chained daily returns; 100 before the first trade. */
function indexReturns(book: Book, days: number, now: number): number[] {
  const { timeseries } = readPerformance(book, currentValue(book, now));
  const returns = timeseries.slice(-days).map(({ relative_return }) => relative_return);
  let index = 100;
  return [
    ...Array<number>(days + 1 - returns.length).fill(100),
    ...returns.map((change) => {
      index *= 1 + change;
      return index;
    }),
  ];
}
