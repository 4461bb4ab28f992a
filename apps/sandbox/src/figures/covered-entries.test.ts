import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createCalendar, dayNumber } from '../calendar.ts';
import type { Instrument } from '../market/instrument.ts';
import { createMarket } from '../market/market.ts';
import { type Book, workOutBook } from './book.ts';
import { compare } from './comparison.ts';
import { readDividends, readInstrumentDividends } from './dividends.ts';
import { readPerformance } from './performance.ts';
import { readDay, readInstrumentShare, readPortfolio } from './positions.ts';
import { createPrices } from './prices.ts';
import { readSeries } from './series.ts';
import { createRandomTrades } from './testing/random-trades.ts';
import { nowOf, readStory, workOutStory } from './testing/story.ts';
import { currentValue } from './valuation.ts';

const [now, until] = [Date.parse('2025-06-03T14:20:00Z'), '2025-06-03'];

test('viewers see returns before fees and shares of the portfolio, with four exact digits', () => {
  const market = createMarket();
  const terms = {
    calendar: createCalendar('Europe/Berlin'),
    prices: createPrices(market, 'EUR'),
    taxes: { allowance: 0, currency: 'EUR', rate: 0.25 },
    today: dayNumber(until),
  };
  for (const seed of [4, 5, 6]) {
    const trades = createRandomTrades(market, { count: 200, from: '2021-03-01', seed, until }).map(
      (trade) => ({ ...trade, costs: '0' }),
    );
    const covered = workOutBook(trades, { ...terms, cover: 7.3 });
    const ratios = readRatios(covered);
    for (const [index, ratio] of readRatios(workOutBook(trades, terms)).entries()) {
      const error = Math.abs((ratios[index] ?? 0) - ratio) / Math.max(ratio, 1);
      assert.ok(error < 0.001, `${ratios[index]} for ${ratio}`);
    }
    for (const { units } of readPortfolio(covered, now).positions) {
      assert.equal(Number(units.toPrecision(12)), Number(units.toPrecision(4)));
    }
  }
});

/** The returns of the chart, the months and the positions, and the shares of the positions. */
function readRatios(book: Book): number[] {
  const value = currentValue(book, now);
  const rows = readSeries(book, 'all', value, now);
  const [first, last] = [rows[0], rows.at(-1)];
  assert.ok(first && last);
  const base = first.value + Math.max(last.cash_in, 0);
  return [
    (last.value - first.value - last.cash_in) / base,
    ...readPerformance(book, value, 'month').timeseries.map((point) => point.relative_return),
    ...readPortfolio(book, now).positions.flatMap(({ closed, lastValue, units, ...position }) => {
      const worth = Math.max(units, 0) * lastValue.value;
      return [
        Number(closed === null),
        worth / value,
        worth && position.unrealized_gain_purchase_price / worth,
      ];
    }),
  ];
}

const payment = { id: '1', amount: 2, currency: 'EUR', ex_date: '2024-02-20' };
const instrument: Partial<Instrument> = {
  dividends: [
    { ...payment, pay_date: '2024-03-01' },
    { ...payment, ex_date: '2024-05-20', pay_date: '2024-06-01' },
  ],
};

test('the answers for viewers don’t reveal the number of shares', () => {
  // Two owners with different numbers of shares. With these factors, the first four digits of their
  // covered numbers are the same.
  const [one, other] = [
    { cover: 0.1, dividend: 356.64, first: 1234, tax: 31.7 },
    { cover: 0.09993, dividend: 356.87, first: 1235, tax: 31.722 },
  ].map(({ cover, dividend, first, tax }) => {
    const events = [
      `Jan 2 +${first} @100 fee 4.9`,
      'Feb 1 +321 @110',
      'Feb 25 -500 @120',
      `Mar 1 DIVIDEND 1 @${dividend} tax ${tax}`,
      'Apr 1 split 10 =12',
      'Apr 8 =13',
    ];
    const story = readStory(events.join('; '), instrument);
    return readAll(workOutStory(story, { allowance: 1000, cover, rate: 0.25 }), nowOf(story));
  });
  assert.deepEqual(one, other);
});

/** All answers that are computed from a book, rounded to twelve digits. */
function readAll(book: Book, time: number) {
  const value = currentValue(book, time);
  const answers = {
    comparison: compare({ books: { book }, symbols: [] }, 'year', book.terms, time),
    contents: readPortfolio(book, time),
    day: readDay(book, time),
    dividends: [readDividends(book), readInstrumentDividends(book, 'STORY')],
    performance: readPerformance(book, value),
    series: ['intraday', 'month', 'all'].map((period) => readSeries(book, period, value, time)),
    share: readInstrumentShare(book, 'STORY', time),
  };
  return JSON.parse(JSON.stringify(answers), (_, item) =>
    typeof item === 'number' ? Number(item.toPrecision(12)) + 0 : item,
  );
}

test('a custom instrument has one unit, and the factor hides its price', () => {
  for (const [events, price, held = 1] of [
    ['Jan 2 +1 @5000 worth 8000', 8000],
    ['Jan 2 +3 @5000; Feb 1 -1 @6000; Feb 2 RENT 1 @100', 12_000],
    // Viewers could guess a value that was made up, because the asset isn't held.
    ['Jan 2 +1 @5000 worth 1; Feb 1 -1 @6000; Feb 2 RENT 1 @100 worth 1', 6000, 0],
    ['Jan 2 RENT 1 @100 worth 1', 0, 0],
  ] as const) {
    const story = readStory(events);
    story.closes.clear();
    const book = workOutStory(story, { cover: 0.37 });
    const [position] = readPortfolio(book, nowOf(story)).positions;
    assert.deepEqual([position?.units, position?.lastValue.value], [held, price * 0.37]);
  }
});
