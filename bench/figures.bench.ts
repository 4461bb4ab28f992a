/*
 * Times one synchronous calculation pipeline in this process, without a server or browser.
 * Generated trades and a set of terms are worked out into a book, and that book is then summed
 * with itself and read for display. The rounds share the same trades, terms and book, so the order
 * matters: the very first calculation is timed before anything else uses the terms.
 */
import { createCalendar, dayNumber } from '../apps/sandbox/src/calendar.ts';
import { addBooks } from '../apps/sandbox/src/figures/aggregate.ts';
import { type Book, workOutBook } from '../apps/sandbox/src/figures/book.ts';
import { readPerformance } from '../apps/sandbox/src/figures/performance.ts';
import { readPortfolio } from '../apps/sandbox/src/figures/positions.ts';
import { createPrices } from '../apps/sandbox/src/figures/prices.ts';
import { readSeries } from '../apps/sandbox/src/figures/series.ts';
import { createRandomTrades } from '../apps/sandbox/src/figures/testing/random-trades.ts';
import { currentValue } from '../apps/sandbox/src/figures/valuation.ts';
import { createMarket } from '../apps/sandbox/src/market/market.ts';
import { type Measurement, median } from './measurement.ts';

const ROUNDS = 15;
const COUNT = 10_000;
const TODAY = '2025-06-03';

/** Measures how long the sandbox calculates the figures of ten years in all instruments. */
const measurement: Measurement = {
  title: `A portfolio of ${COUNT.toLocaleString('en')} transactions`,
  async run() {
    const market = createMarket();
    const trades = createRandomTrades(market, {
      count: COUNT,
      from: '2015-06-03',
      seed: 1,
      until: TODAY,
    });
    const terms = {
      calendar: createCalendar('Europe/Berlin'),
      prices: createPrices(market, 'EUR'),
      taxes: { allowance: 1000, currency: 'EUR', rate: 0.25 },
      today: dayNumber(TODAY),
    };
    // A fixed moment instead of the clock, so that the readings fall on the same day as `today`:
    // 14:00 UTC is 16:00 in Berlin on this date.
    const now = Date.parse(`${TODAY}T14:00:00Z`);
    const workOut = () => workOutBook(trades, terms);

    // Must stay the first call of `workOut`. It is timed once, because a median over repeated
    // calls with the same `terms` would no longer show the first one.
    const first = time(workOut);
    const book = workOut();
    const rounds = (task: () => unknown) =>
      median(Array.from({ length: ROUNDS }, () => time(task)));
    const times: [task: string, ms: number][] = [
      ['calculated for the first time, with all prices', first],
      ['calculated after a change', rounds(workOut)],
      ['added to another portfolio', rounds(() => addBooks([book, book], terms))],
      ['read with the newest prices', rounds(() => read(book, now))],
    ];
    return times.map(([task, ms]) => `${task.padEnd(48)}${ms.toFixed(0).padStart(5)} ms`);
  },
};

export default measurement;

/** All figures that the application requests when it opens a portfolio. */
function read(book: Book, now: number) {
  const value = currentValue(book, now);
  return [
    readPortfolio(book, now),
    readPerformance(book, value),
    ...['intraday', 'week', 'month', 'ytd', 'year', 'all'].map((period) =>
      readSeries(book, period, value, now),
    ),
  ];
}

/**
 * Suits synchronous tasks only: a returned promise would not be awaited.
 */
function time(task: () => unknown): number {
  const start = performance.now();
  task();
  return performance.now() - start;
}
