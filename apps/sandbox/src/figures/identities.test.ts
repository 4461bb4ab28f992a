import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createCalendar, dayNumber, dayText } from '../calendar.ts';
import { createMarket } from '../market/market.ts';
import { BASELINES } from '../market/periods.ts';
import { addBooks } from './aggregate.ts';
import { type Book, workOutBook } from './book.ts';
import { readDividends } from './dividends.ts';
import type { PerformancePoint } from './history.ts';
import { readPerformance } from './performance.ts';
import { readDay, readPortfolio } from './positions.ts';
import { createPrices } from './prices.ts';
import { readSeries } from './series.ts';
import { createRandomTrades } from './testing/random-trades.ts';
import type { Transaction, TransactionType } from './transaction.ts';
import { currentValue } from './valuation.ts';

type Trades = readonly Transaction[];

const TODAY = '2025-06-03';
const now = Date.parse(`${TODAY}T14:20:00Z`);
const market = createMarket();
const terms = {
  calendar: createCalendar('Europe/Berlin'),
  prices: createPrices(market, 'EUR'),
  taxes: { allowance: 100, currency: 'USD', rate: 0.25 },
  today: dayNumber(TODAY),
};
/** A car that was valued, sold and bought again. */
const car = (
  [
    ['BUYING', '2022-03-01', '30000'],
    ['SELLING', '2024-01-10', '25000'],
    ['BUYING', '2024-06-03', '20000'],
  ] as const
).map(
  ([transaction_type, day, price], index): Transaction => ({
    ...{ costs: '0', costs_currency: 'EUR', taxes: '0', taxes_currency: 'EUR', units: '1' },
    ...(index === 0 && { current_price: '24000', current_price_time: '2023-05-05T10:00:00Z' }),
    ...{ isin: '_CUSTOM_cars_1', price, price_currency: 'USD', transaction_type },
    timestamp: `${day}T10:00:00Z`,
  }),
);
const trades = [1, 2, 3].map((seed) => [
  ...createRandomTrades(market, { count: 300, from: '2021-03-01', seed, until: TODAY }),
  ...car,
]);
const portfolios = trades.map((own) => workOutBook(own, terms));
const together = addBooks(portfolios, terms);
const covered = trades.map((own) => workOutBook(own, { ...terms, cover: 0.37 }));

for (const [name, book] of [
  ...portfolios.map((own, index) => [`portfolio ${index + 1}`, own] as const),
  ['portfolios as one', together] as const,
  ...covered.map((own, index) => [`covered portfolio ${index + 1}`, own] as const),
]) {
  test(`the figures of random ${name} agree with each other`, () => {
    const { chart, day, held, points, total, value } = readAmounts(book);
    assertEqual(chart.value, value);
    assertEqual(sum(points, 'price_gains'), held);
    assertEqual(earnedIn(points), total);
    assertEqual(chart.amount, total);
    assertEqual(readChart(book, 'intraday').amount, day);
    for (const [period, baseline] of BASELINES) {
      const since = dayText(Math.max(baseline(terms.today), 0));
      const amount = earnedIn(points.filter(({ date }) => date > since));
      assertEqual(readChart(book, period).amount, amount);
    }

    const { timeseries: months } = readPerformance(book, value, 'month');
    assert.ok(months.length > 50);
    for (const month of months) {
      const days = points.filter(({ date }) => date.slice(0, 7) === month.date.slice(0, 7));
      assertEqual(earnedIn(days), earnedIn([month]));
      assert.equal(days.at(-1)?.invested_capital, month.invested_capital);
      const growth = days.reduce((all, { relative_return }) => all * (1 + relative_return), 1);
      assertEqual(growth - 1, month.relative_return, 1e-9);
    }
  });
}

test('the aggregated portfolio has the sums of all amounts', () => {
  const parts = portfolios.map(readAmounts);
  const whole = readAmounts(together);
  for (const name of ['day', 'held', 'total', 'value'] as const) {
    assertEqual(sum(parts, name), whole[name]);
  }
});

test('a book that reuses parts of the former one is the same as a new one', () => {
  const [own = [], others = []] = trades;
  const byTime = own.toSorted((one, other) => (one.timestamp < other.timestamp ? -1 : 1));
  const [first, , second] = byTime;
  const edit = (chosen: Transaction | undefined, changes: Partial<Transaction>) => (list: Trades) =>
    list.map((trade) => (trade === chosen ? { ...trade, ...changes } : trade));
  const trade = (transaction_type: TransactionType, day: string) =>
    ({
      ...first,
      isin: 'US0378331005',
      timestamp: `2024-${day}T10:00:00Z`,
      transaction_type,
      units: '1',
    }) as Transaction;
  const edits: ((list: Trades) => Trades)[] = [
    // Without units, the dividend counts on the day of the sale. After the purchase of the next
    // edit, it counts on another day.
    (list) => [
      ...list.filter(({ isin }) => isin !== 'US0378331005'),
      trade('BUYING', '01-02'),
      trade('SELLING', '03-01'),
      trade('DIVIDEND', '05-16'),
    ],
    (list) => [...list, trade('BUYING', '04-02')],
    (list) => [...list, { ...byTime[9], timestamp: `${TODAY}T09:00:00Z` } as Transaction],
    (list) => [...list, ...others.slice(0, 5)],
    // A sale also changes the prices of the days before it.
    (list) => list.filter((trade) => trade !== car[2]),
    (list) => list.filter((trade) => trade !== car[1]),
    (list) => [...list, ...car.slice(1, 2)],
    edit(byTime.at(-20), { units: '0.5' }),
    edit(byTime[150], { transaction_type: 'DIVIDEND' }),
    edit(second, { timestamp: '2019-05-06' }),
    (list) => list.filter((trade) => trade !== first),
    (list) => list.filter(({ isin }) => isin !== byTime[30]?.isin),
    (list) => [...list],
    () => [],
  ];
  const untaxed = { ...terms, taxes: { ...terms.taxes, rate: 0 } };
  for (const present of [terms, untaxed, { ...untaxed, cover: 0.37 }]) {
    let list: Trades = own;
    let book = workOutBook(list, present);
    for (const [index, change] of edits.entries()) {
      list = change(list);
      book = workOutBook(list, present, book);
      const { parts: _, ...figures } = book;
      const { parts: __, ...expected } = workOutBook(list, present);
      assert.deepEqual(figures, expected, `Edit ${index + 1}`);
    }
  }
});

test('the tax allowance of a year is used for the first dividends', () => {
  for (const own of trades) {
    const untaxed = own.map((trade) => ({ ...trade, taxes: '0' }));
    const shares = readDividends(workOutBook(untaxed, terms))
      .filter(({ pay_date }) => pay_date.startsWith('2026'))
      .map(({ amount, taxes }) => Math.round((100 * taxes) / amount));
    assert.deepEqual([shares[0], shares.at(-1)], [0, 25]);
    assert.deepEqual(
      shares,
      shares.toSorted((one, other) => one - other),
    );
  }
});

/** Adds up the amounts as the application does. */
function readAmounts(book: Book) {
  const { costs, dividends, interests, positions, taxes } = readPortfolio(book, now);
  const worth = positions.map(({ lastValue, units }) => Math.max(units, 0) * lastValue.value);
  const value = worth.reduce((all, one) => all + one, 0);
  const held = value - sum(positions, 'unrealized_gain_purchase_price');
  const realized =
    sum(positions, 'realized_gain_selling_price') - sum(positions, 'realized_gain_purchase_price');
  return {
    chart: readChart(book, 'all'),
    day: value - sum(readDay(book, now), 'simple_base'),
    held,
    points: readPerformance(book, value).timeseries,
    total: held + realized + dividends + interests - taxes - costs,
    value,
  };
}

function readChart(book: Book, period: string) {
  const rows = readSeries(book, period, currentValue(book, now), now);
  const [first, last] = [rows[0], rows.at(-1)];
  assert.ok(first && last);
  return { amount: last.value - first.value - last.cash_in, value: last.value };
}

function earnedIn(points: readonly PerformancePoint[]): number {
  const gains = ['price_gains', 'dividends', 'interests', 'coupons', 'realized_gains'] as const;
  const losses = ['costs', 'taxes'] as const;
  return (
    gains.reduce((all, name) => all + sum(points, name), 0) -
    losses.reduce((all, name) => all + sum(points, name), 0)
  );
}

function sum<Name extends string>(items: readonly Record<Name, number>[], name: Name): number {
  return items.reduce((all, item) => all + item[name], 0);
}

function assertEqual(actual: number, expected: number, tolerance = 1e-6) {
  assert.ok(Math.abs(actual - expected) < tolerance, `${actual} should be ${expected}`);
}
