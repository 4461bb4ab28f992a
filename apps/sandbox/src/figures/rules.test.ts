/*
 * Checks how entered transactions become holdings, values, dividends, taxes and returns, mostly at
 * the edges: equal times, lacking units, missing prices, splits and future dates. Apart from the
 * test of createIncomeTax, each test writes its events as a short text, which readStory turns into
 * a story and workOutStory into a book; the functions under test then take their figures from that
 * book. Tests that need another time of day or an instrument without closes change the story
 * first, before the book is worked out from it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { decimal } from './decimal.ts';
import { readDividends, readInstrumentDividends } from './dividends.ts';
import { createIncomeTax } from './income-tax.ts';
import { readPerformance } from './performance.ts';
import { readDay, readInstrumentShare, readPortfolio } from './positions.ts';
import { readSeries } from './series.ts';
import { nowOf, readStory, workOutStory } from './testing/story.ts';
import { currentValue } from './valuation.ts';

/**
 * Ends with a bare date on purpose: each case appends what happens on February 1, so the first
 * event after it has no date of its own.
 */
const NINE = 'Jan 2 +9 @100; Feb 1';

/** Events, units, purchase price and realized gain. */
const holdings: [name: string, events: string, ...figures: number[]][] = [
  [
    '0.1 + 0.2 - 0.3 units are exactly 0',
    'Jan 2 +0.1 @10; Jan 3 +0.2 @10; Jan 4 -0.3 @10',
    0,
    0,
    0,
  ],
  [
    'selling a rounded number of all units leaves none',
    'Jan 2 +0.123456789 @100; Jan 3 -0.12345679 @200',
    0,
    0,
    12.3456791,
  ],
  ['only the held units of a sale count', 'Jan 2 +10 @100; Jan 3 -15 @120', -5, 0, 200],
  [
    'a purchase first balances negative units',
    'Jan 2 +10 @100; Jan 3 -15 @120; Jan 4 +8 @130',
    3,
    390,
    200,
  ],
  ['at equal times, a purchase counts before a sale', 'Jan 2 -10 @110; Jan 2 +10 @100', 0, 0, 100],
  ['a repurchase on the same day sets the price', `${NINE} -9 @150; Feb 1 +10 @160`, 10, 1600, 450],
  ['a purchase on the day of a sale is averaged', `${NINE} +1 @200; Feb 1 -5 @150`, 5, 550, 200],
  [
    'a sale counts after the purchases of its day if units are lacking',
    `${NINE} -12 @150; Feb 1 +6 @50; Feb 1 +1 @7`,
    4,
    247,
    840,
  ],
  ['a reward costs nothing', 'Jan 2 +10 @100; Jan 3 REWARD 10 @100; Jan 4 -5 @100', 15, 750, 250],
];

// Sales use the average price. With 9 units at 100 and 1 at 200, a unit costs 110, so selling 5 at
// 150 realizes 750 - 550 = 200 and leaves 550. If units are lacking, purchases of the day come
// first, but no more than needed: 9 at 100 and 6 at 50 cover the sale of 12 at an average of 80,
// which realizes 840. The purchase at 7 is added afterwards: 3 * 80 + 7 = 247.
for (const [name, events, ...figures] of holdings) {
  test(name, () => {
    // A holding that was sold completely must still be listed, because several cases expect 0
    // units together with a realized gain.
    const [position] = readPortfolio(workOutStory(readStory(events)), 0).positions;
    assert.ok(position);
    const { realized_gain_purchase_price, realized_gain_selling_price } = position;
    const realized = realized_gain_selling_price - realized_gain_purchase_price;
    assertClose([position.units, position.capital_invested, realized], figures);
  });
}

test('a sale before the purchase on the same day counts after it', () => {
  const story = readStory('Jan 2 +10 @100; Jan 3 -20 @120; Jan 3 +10 @110');
  const purchase = story.transactions.get('P')?.at(-1);
  assert.ok(purchase);
  // Every event of a story happens at 10:00 UTC, where a purchase would win the tie anyway. Moving
  // it to 15:00 puts the sale truly first. The 20 sold units then cost 10 * 100 + 10 * 110 = 2100
  // and bring 20 * 120 = 2400.
  purchase.timestamp = '2024-01-03T15:00:00Z';
  const [position] = readPortfolio(workOutStory(story), 0).positions;
  assert.deepEqual(
    [
      position?.units,
      position?.realized_gain_purchase_price,
      position?.realized_gain_selling_price,
    ],
    [0, 2100, 2400],
  );
});

test('units are sent exactly as they were entered', () => {
  for (const units of [2363, 223.5961, 0.000_123]) {
    const [position] = readPortfolio(workOutStory(readStory(`Jan 2 +${units} @1`)), 0).positions;
    // Compared without a tolerance, as a rounding error in the units would be visible to the user.
    assert.equal(position?.units, units);
  }
});

test('the units of a cash account are its balance, and its interest stays in it', () => {
  // The balance is 1000 + 10 - 2 - 504 = 504: interest is added and its tax deducted without a
  // separate deposit.
  const events = 'Jan 2 DEPOSIT 1 @1000; Feb 1 INTEREST 1 @10 tax 2; Mar 1 WITHDRAW 1 @504';
  const story = readStory(events, { category: 'cash' });
  // The tax rate only applies to dividends.
  const book = workOutStory(story, { rate: 0.25 });
  const { interests, positions, taxes } = readPortfolio(book, nowOf(story));
  assert.deepEqual([interests, taxes, positions[0]?.units], [10, 2, 504]);
  assertClose([currentValue(book, nowOf(story)), positions[0]?.capital_invested ?? 0], [504, 504]);
});

test('custom instruments have the last entered value, or else the last price', () => {
  const worth = (events: string) => {
    const story = readStory(events);
    // Purchases also set a close. Without any closes, the market of the story knows no price, so
    // the value has to come from the transactions.
    story.closes.clear();
    return currentValue(workOutStory(story), nowOf(story));
  };
  assert.equal(worth('Jan 2 +1 @5000; Feb 1 +1 @6000'), 12_000);
  // The entered 8000 applies to both units, although the purchase at 6000 is later.
  assert.equal(worth('Jan 2 +1 @5000 worth 8000; Feb 1 +1 @6000'), 16_000);
  // Each portfolio keeps its own entered value: 1 * 200 + 3 * 300 = 1100. One shared value of 300
  // would give 1200.
  assert.equal(worth('Jan 2 P +1 @100 worth 200; Jan 3 Q +3 @100 worth 300'), 1100);
});

/** Events, and the values at the end of January 4, 7 and 10, and on January 12. */
const told: [name: string, events: string, ...worth: number[]][] = [
  ['changes its price evenly until today', '+1 @100 worth 200; Jan 12 =1', 120, 150, 180, 200],
  ['then keeps the entered price', '+1 @100 worth 200 told Jan 7; Jan 12 =1', 140, 200, 200, 200],
  ['uses the rate of each day', '$=0.8 +1 @100 worth 100; Jan 7 $=0.9; Jan 12 =1', 80, 90, 90, 90],
  [
    'has the price of a later purchase on its day',
    '+1 @100 worth 200 told Jan 3; Jan 7 +1 @300 worth 400 told Jan 9; Jan 12 =1',
    200,
    600,
    800,
    800,
  ],
  [
    'changes its price evenly until the sale, through a value entered before',
    '+1 @100 worth 160 told Jan 5; Jan 11 -1 @220; Jan 12 =1',
    ...[140, 180, 210, 0],
  ],
  [
    'has the price of its sale, whatever is entered afterwards',
    '+1 @100 worth 1; Jan 4 RENT 1 @5 worth 1; Jan 12 -1 @200',
    ...[120, 150, 180, 0],
  ],
  [
    'that was bought again has the value entered since',
    '+1 @100 worth 320; Jan 5 -1 @160; Jan 6 +1 @200; Jan 12 =1',
    ...[140, 220, 280, 320],
  ],
  [
    'has the newest value, also if that was entered for a purchase before the sale',
    '+1 @100 worth 320; Jan 5 -1 @160; Jan 6 +1 @200 worth 1 told Jan 7; Jan 12 =1',
    ...[140, 220, 280, 320],
  ],
  [
    'keeps its course when some units are sold',
    '+2 @100 worth 200; Jan 5 -1 @500; Jan 12 =1',
    ...[240, 150, 180, 200],
  ],
];

for (const [name, events, ...worth] of told) {
  test(`a custom instrument ${name}`, () => {
    // Each text begins with the purchase, so the date is put in front. An event such as "Jan 12
    // =1" just sets today, since its close is removed below.
    const story = readStory(`Jan 2 ${events}`);
    story.closes.clear();
    const book = workOutStory(story);
    // The closes of a book begin with its first day, here January 2, so the indexes 2, 5 and 8 are
    // January 4, 7 and 10. From 100 to 200 within ten days, the price grows by 10 a day: 120, 150
    // and 180.
    const past = [2, 5, 8].map((day) => book.closes[day] ?? 0);
    assertClose([...past, currentValue(book, nowOf(story))], worth);
  });
}

test('a car that was sold in January has lost its value in the years before', () => {
  const events = '2020 Jan 10 +1 @10000 worth 10000; Jan 10 -1 @2448; Feb 1 =1';
  const story = readStory(events);
  story.closes.clear();
  // The current value is 0 because the car is sold.
  const { timeseries } = readPerformance(workOutStory(story), 0);
  const years = Map.groupBy(timeseries, ({ date }) => date.slice(0, 4));
  // Both kinds of gains are added, so the result doesn't depend on how the loss is divided between
  // them on the day of the sale.
  const gains = [...years.values()].map((days) =>
    days.reduce((sum, { price_gains, realized_gains }) => sum + price_gains + realized_gains, 0),
  );
  // The loss of 10000 - 2448 = 7552 is spread over the 1461 days from January 10, 2020 to January
  // 10, 2024, one of which is a leap day. The day counts of the five years below add up to the
  // same 1461.
  const daily = -7552 / 1461;
  assertClose(
    gains,
    [356, 365, 365, 365, 10].map((days) => days * daily),
  );
});

test('a rent on the day of the purchase is compared with the purchase price', () => {
  const story = readStory('Jan 2 +1 @300 worth 400; Jan 2 RENT 1 @30');
  story.closes.clear();
  const [rent] = readDividends(workOutStory(story));
  // 30 / 300 = 0.1; the entered value of 400 would give 0.075.
  assertClose([rent?.yield_amount ?? 0], [0.1]);
});

test('the return of a purchase and sale on the same day is measured against the purchase', () => {
  const story = readStory('Jan 2 +10 @100; Jan 2 -10 @105');
  const [, sale] = story.transactions.get('P') ?? [];
  assert.ok(sale);
  // The sale gets a later time, so that the day really begins and ends without units. With no
  // value at its beginning, the gain of 50 is divided by the 1000 paid: 0.05.
  sale.timestamp = '2024-01-02T15:00:00Z';
  const { real_time } = readPerformance(workOutStory(story), 0);
  assertClose([real_time?.buys ?? 0, real_time?.twr ?? 0], [1000, 0.05]);
});

test('the first and the last time of a chart differ, also with a purchase in the future', () => {
  const story = readStory('Jan 2 +10 @100');
  // One minute before the purchase at 10:00. The chart therefore starts at one second before now
  // instead, and no hourly step lies between the two points.
  const now = Date.parse('2024-01-02T09:59:00Z');
  const [first, last, ...others] = readSeries(workOutStory(story), 'week', 1000, now);
  assert.equal(others.length, 0);
  // ISO timestamps of the same format sort as text in the order of time. They are cut to whole
  // seconds, so a smaller distance than a second could make them equal.
  assert.ok(first && last && first.timestamp < last.timestamp);
});

test('on the day of a split, the last close is converted to the new units', () => {
  // The split makes 40 units of 10, and the last close of 100 becomes 100 / 4 = 25. The base of
  // the day stays 40 * 25 = 1000, so the split itself is no gain or loss.
  const story = readStory('Jan 2 +10 @100; Feb 1 split 4 =26');
  const [position] = readDay(workOutStory(story), nowOf(story));
  assert.deepEqual([position?.eodValue.value, position?.simple_base], [25, 1000]);
});

/**
 * What the instrument pays per unit, apart from what the owner has entered. The tests choose today
 * between these dates to get past, pending and future dividends.
 */
const dividends = [
  { ex_date: '2024-02-20', pay_date: '2024-03-01' },
  { ex_date: '2024-03-05', pay_date: '2024-04-01' },
  { ex_date: '2024-05-20', pay_date: '2024-06-01' },
].map((dates) => ({ ...dates, id: dates.pay_date, amount: 2, currency: 'EUR' }));

test('a dividend is paid for units held on its ex-day, and counts in the return of that day', () => {
  const events = 'Jan 2 +10 @100; Feb 20 =98; Feb 25 +40 @98; Mar 1 DIVIDEND 10 @2; Mar 10 =98';
  const story = readStory(events, { dividends });
  const book = workOutStory(story);
  const { timeseries } = readPerformance(book, currentValue(book, nowOf(story)));
  // On February 20, the price falls by 2 and the dividend of 2 makes up for it. Counted on the pay
  // day instead, the return would be negative first and positive later. The ex-day in March has no
  // entered payment yet and must not change the return either.
  assertClose(
    timeseries.map(({ relative_return }) => relative_return),
    timeseries.map(() => 0),
  );
  // The 40 units of February 25 came after the first ex-day, so 10 units are paid in March and 50
  // in April. A dividend is forecasted while its ex-day is still ahead of today, March 10.
  assert.deepEqual(
    readDividends(book).map(({ amount, dividend_type, pay_date, price, units }) => ({
      [pay_date]: [dividend_type, units, price, amount],
    })),
    [
      { '2024-03-01': ['regular', 10, 2, 20] },
      { '2024-04-01': ['regular', 50, 2, 100] },
      { '2024-06-01': ['forecasted', 50, 2, 100] },
    ],
  );
});

test('a dividend is listed until its pay day is over, and afterwards only if it was entered', () => {
  // The last event sets today, and no dividend is entered.
  const listOn = (day: string) =>
    readDividends(workOutStory(readStory(`Jan 2 +10 @100; ${day} =98`, { dividends }))).map(
      ({ pay_date }) => pay_date,
    );
  assert.deepEqual(listOn('Mar 1'), ['2024-03-01', '2024-04-01', '2024-06-01']);
  assert.deepEqual(listOn('Mar 2'), ['2024-04-01', '2024-06-01']);
});

test('a forecasted dividend has the same tax rate as the last one, and its price is what remains', () => {
  // The entered tax is 5 of 20, a quarter, although the book has no tax rate. Of the price of 2,
  // 1.5 remains.
  const story = readStory('Jan 2 +10 @100; Mar 1 DIVIDEND 10 @2 tax 5; Mar 10 =98', { dividends });
  assert.deepEqual(
    readDividends(workOutStory(story)).map(({ price, taxes }) => [price, taxes]),
    [
      [1.5, 5],
      [1.5, 5],
      [1.5, 5],
    ],
  );
});

test('the tax allowance of a future dividend is converted at today’s rate', () => {
  // Any day after 100, which is today here, has the double rate. Converted on day 130, the
  // allowance would be 20 and no tax would be due; at today's rate it is 10, which leaves (20 -
  // 10) * 0.25 = 2.5.
  const convert = (amount: bigint, _from: string, _to: string, day: number) =>
    day > 100 ? 2n * amount : amount;
  const prices = { currency: 'EUR', exchange: { convert } } as never;
  const tax = createIncomeTax({ allowance: 10, currency: 'USD', rate: 0.25 }, prices, 100);
  assert.equal(tax(decimal(20), 0n, 130).due, decimal(2.5));
});

test('the tax allowance applies to the portfolio, but not to the page of the instrument', () => {
  const events =
    'Jan 2 +10 @100 tax 1; Mar 1 DIVIDEND 10 @2 tax 4; Apr 1 COUPON 1 @30; 2025 Jan 8 DIVIDEND 1 @10';
  const story = readStory(events);
  const book = workOutStory(story, { allowance: 26, rate: 0.25 });
  const { dividends, interests, taxes } = readPortfolio(book, nowOf(story));
  // The rate applies to what the recorded tax leaves: 20 - 4 = 16, plus the coupon of 30, minus
  // the allowance of 26, is 20, and a quarter of that is 5. The dividend of 2025 falls under the
  // allowance of a new year.
  assert.deepEqual([dividends, interests, taxes], [30, 30, 1 + 4 + 5]);
  const share = readInstrumentShare(book, 'STORY', nowOf(story));
  // Without the allowance, income is shown after tax: 16, 30 and 10, each times 0.75. The coupon
  // counts among the dividends here, and the taxes hold just the 1 of the purchase.
  assert.deepEqual([share.dividends, share.interests, share.taxes], [12 + 22.5 + 7.5, 0, 1]);
  assert.deepEqual(
    readInstrumentDividends(book, 'STORY').map((one) => one.taxes),
    [4, 0, 0],
  );
});

function assertClose(actual: number[], expected: number[]) {
  assert.equal(actual.length, expected.length);
  for (const [index, value] of expected.entries()) {
    // A missing figure becomes NaN, and no comparison with NaN is true, so it fails like a wrong
    // one.
    const found = actual[index] ?? Number.NaN;
    assert.ok(Math.abs(found - value) < 1e-9, `${found} should be ${value}`);
  }
}
