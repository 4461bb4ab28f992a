/*
 * Runs every story of the table through the portfolio, the chart and the performance, and compares
 * the results with the figures in its cells. The same gain is thus reached in several ways that
 * must agree: from purchase prices, from the points of the chart and from chained returns. Further
 * tests reuse single stories by name, with another currency, a tax rate or a changed price.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Book } from './book.ts';
import { readPerformance } from './performance.ts';
import { readDay, readPortfolio } from './positions.ts';
import { readSeries } from './series.ts';
import { readPercent, stories } from './testing/stories.ts';
import { nowOf, readStory, workOutStory } from './testing/story.ts';
import { currentValue } from './valuation.ts';

for (const [name = '', events = '', ...cells] of stories) {
  test(`${name} has the exact figures`, () => {
    const story = readStory(events);
    const book = workOutStory(story);
    const now = nowOf(story);
    const [position] = readPortfolio(book, now).positions;
    assert.ok(position);

    // The cells are still text. The first five go through Number, where a missing cell becomes NaN
    // and fails its check.
    const [units, purchase, realized, unrealized, total, money = '', timeWeighted = ''] = cells;
    assert.equal(position.units, Number(units));
    assert.equal(position.closed === null, position.units > 0);
    assertMoney(position.capital_invested, Number(purchase));
    assertMoney(
      position.realized_gain_selling_price - position.realized_gain_purchase_price,
      Number(realized),
    );
    assertMoney(currentValue(book, now) - position.capital_invested, Number(unrealized));
    const chart = readChart(book, now);
    // Differs from realized plus unrealized gains when there are fees, taxes or income. In "fee
    // and tax", 10 * (120 - 96) = 240 is realized, but 40 + 10 + 40 is deducted from the total:
    // 150.
    assertMoney(chart.amount, Number(total));
    assertFraction(chart.relative, readPercent(money));
    assertReturns(book, now, timeWeighted);
  });
}

test('an instrument that was sold and bought again is one open position', () => {
  const book = workOutStory(readStory(eventsOf('sold out, bought again')));
  const [position, ...others] = readPortfolio(book, 0).positions;
  assert.equal(others.length, 0);
  assert.equal(position?.closed, null);
  // The first purchase still counts as the opening, not the one after the units were sold out.
  assert.equal(position?.opened, '2023-03-01T10:00:00.000Z');
  assert.equal(position?.realized_gain_purchase_price, 1000);
});

test('portfolios as one hold an instrument from the first purchase until nobody has it', () => {
  const [first, last] = ['2024-01-02T10:00:00.000Z', '2024-04-01T10:00:00.000Z'];
  // The order of purchases and sales varies, so neither the first nor the last portfolio alone can
  // determine the period.
  for (const [events, closed, trades] of [
    ['Jan 2 P +1 @9; Feb 1 Q +1 @9; Mar 1 P -1 @9; Apr 1 Q -1 @9', last, 4],
    ['Jan 2 P +1 @9; Feb 1 Q +1 @9; Mar 1 Q -1 @9; Apr 1 P -1 @9', last, 4],
    ['Jan 2 Q +1 @9; Feb 1 P +1 @9; Mar 1 P -1 @9', null, 3],
    ['Jan 2 P +1 @9; Feb 1 Q +1 @9; Mar 1 P -1 @9', null, 3],
  ] as const) {
    // Events with P and Q give two books, which workOutStory adds up. Exactly one position must
    // come out, with the trades of both.
    const { positions } = readPortfolio(workOutStory(readStory(events)), 0);
    const periods = positions.map((position) => [
      position.opened,
      position.closed,
      position.trades,
    ]);
    assert.deepEqual(periods, [[first, closed, trades]], events);
  }
});

test('figures are computed separately for each currency', () => {
  const story = readStory(eventsOf('dollars'));
  const book = workOutStory(story, { currency: 'USD' });
  // In dollars, the exchange rates of the story cancel out: 1000 grows to 1100. In euros, the same
  // story gains 190.
  assert.equal(readPortfolio(book, nowOf(story)).capital_invested, 1000);
  assert.deepEqual(readChart(book, nowOf(story)), { amount: 100, relative: 0.1 });
});

test('a tax rate is added to the recorded tax of a dividend', () => {
  const story = readStory(eventsOf('dividend'));
  const book = workOutStory(story, { rate: 0.2 });
  const { dividends, taxes } = readPortfolio(book, nowOf(story));
  // The rate applies to what the recorded tax leaves: (20 - 5) * 0.2 = 3, so 8 in total, while the
  // dividend itself stays at 20. The chart falls from 65 to 62.
  assert.deepEqual({ dividends, taxes }, { dividends: 20, taxes: 8 });
  assertMoney(readChart(book, nowOf(story)).amount, 62);
});

test('new prices update the computed figures', () => {
  const story = readStory(eventsOf('bought today'));
  const book = workOutStory(story);
  const now = nowOf(story);
  const readToday = () => {
    const [position] = readDay(book, now);
    assert.ok(position);
    // The base of today is the last close for the old units and the purchase price for the new
    // ones: 10 * 100 + 10 * 105 = 2050. At 106.6, 20 units are worth 2132, a gain of 82 or 4
    // percent.
    assert.equal(position.simple_base, 2050);
    assert.equal(position.eodValue.value, 100);
    return currentValue(book, now) - position.simple_base;
  };
  assertMoney(readToday(), 82);
  const { real_time } = readPerformance(book, currentValue(book, now));
  assertFraction(real_time?.twr ?? 0, 0.04);
  // The return is replaced because it was compared above with a tolerance, while the other fields
  // must match exactly.
  assert.deepEqual(
    { ...real_time, twr: 0 },
    { beginning_value: 1000, buys: 1050, sells: 0, twr: 0 },
  );

  // The book is not worked out again. Its market reads this same map at each call, so a book that
  // kept today's price would fail here. The new gain is 20 * 107.625 - 2050 = 102.5.
  story.closes.set(story.today, 107.625);
  assertMoney(readToday(), 102.5);
  assertReturns(book, now, 'May 31.25');
});

function eventsOf(story: string): string {
  return stories.find(([name]) => name === story)?.[1] ?? assert.fail(`There is no ${story}.`);
}

/** The return at the end of the all-time chart. */
function readChart(book: Book, now: number) {
  const rows = readSeries(book, 'all', currentValue(book, now), now);
  const [first, last] = [rows[0], rows.at(-1)];
  assert.ok(first && last);
  const amount = last.value - first.value - last.cash_in;
  // Money taken out doesn't reduce the divisor. In "more out than in", 1000 becomes 600 after 2400
  // was withdrawn: a gain of 2000, divided by 1000, is 200 percent.
  return { amount, relative: amount / (first.value + Math.max(last.cash_in, 0)) };
}

/** Checks returns such as "Jan 10, 2023 50, all 35" in the daily and the monthly points. */
function assertReturns(book: Book, now: number, expected: string) {
  for (const interval of [undefined, 'month'] as const) {
    const { timeseries } = readPerformance(book, currentValue(book, now), interval);
    for (const cell of expected.split(', ')) {
      const [period = '', percent = ''] = cell.split(' ');
      // A UTC date text contains the short month and the year, so "Feb" and "2023" both work as a
      // period.
      const points = timeseries.filter(
        ({ date }) => period === 'all' || new Date(date).toUTCString().includes(period),
      );
      // Without points, the growth would be 1 and an expected return of 0 would pass unnoticed.
      assert.ok(points.length > 0);
      // Returns are multiplied, not added: 1.1 * 1.2 * 0.9 = 1.188 gives the 18.8 percent of the
      // first story.
      const growth = points.reduce((all, point) => all * (1 + point.relative_return), 1);
      assertFraction(growth - 1, readPercent(percent), `${interval ?? 'day'}: ${cell}`);
    }
  }
}

function assertMoney(actual: number, expected: number) {
  assert.ok(Math.abs(actual - expected) < 0.000_001, `${actual} should be ${expected}`);
}

function assertFraction(actual: number, expected: number, place = 'return') {
  const isEqual = Math.abs(actual - expected) < 0.000_000_001;
  assert.ok(isEqual, `${place}: ${actual} should be ${expected}`);
}
