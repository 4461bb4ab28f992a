/*
 * Checks the generated market through one shared instance, plus the rules that hold between its
 * parts: closes against intraday prices, prices against splits, and exchange rates against each
 * other. Loops over instruments put the failing name or symbol in the message. Times are passed
 * explicitly, so the results don't depend on when the tests run.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { dayNumber, dayText, workdayFrom } from '../calendar.ts';
import { isCurrency } from './exchange-rates.ts';
import { createMarket } from './market.ts';
import { lastClose, newestPrice } from './prices.ts';

const market = createMarket();
const APPLE = 'US0378331005';

test('prices move believably from day to day, and only on trading days', () => {
  for (const { category, name, symbol } of market.instruments) {
    let before: number | undefined;
    for (let day = dayNumber('2017-01-02'); day < dayNumber('2030-01-01'); day += 1) {
      // Dividing by the units of the day undoes splits, which would otherwise look like huge
      // jumps. Days before the listing become NaN.
      const close = (market.closeOn(symbol, day) ?? Number.NaN) / market.unitsSince(symbol, day);
      const isClosed = category !== 'crypto' && workdayFrom(day) !== day;
      const change = Math.abs(close / (before ?? close) - 1);
      // Written as a negated comparison so that NaN passes, which covers the days before the first
      // price and the first one after them.
      assert.ok(!(change > (isClosed ? 0 : 0.35)), `${name} on ${dayText(day)}: ${change}`);
      before = close;
    }
    // NaN is falsy too, so an instrument without a price on the last day fails here.
    assert.ok(before, name);
  }
});

test('a day runs from its opening to its close in small steps', () => {
  // Daylight saving time ends between the two days.
  for (const [open, close] of [
    ['2026-10-23T05:30:00Z', '2026-10-23T21:00:00Z'],
    ['2026-10-26T06:30:00Z', '2026-10-26T22:00:00Z'],
  ] as const) {
    let before = market.priceAt(APPLE, new Date(open)) ?? 0;
    let moves = 0;
    // From 07:30 to 23:00 in Berlin there are 930 minutes, and the first pass compares the opening
    // with itself, so at most 930 moves are possible.
    for (let time = Date.parse(open); time <= Date.parse(close); time += 60_000) {
      const price = market.priceAt(APPLE, new Date(time)) ?? 0;
      assert.ok(Math.abs(price / before - 1) < 0.01, new Date(time).toISOString());
      moves += price === before ? 0 : 1;
      before = price;
    }
    assert.ok(moves > 800);
    // The loop includes the closing time, when the position reaches the whole number that closeOn
    // uses.
    assert.equal(before, market.closeOn(APPLE, dayNumber(close)));
  }
  const night = ['2026-10-23T21:00:00Z', '2026-10-25T12:00:00Z', '2026-10-26T06:29:59Z'];
  const prices = night.map((time) => market.priceAt(APPLE, new Date(time)) ?? 0);
  assert.ok(Math.max(...prices) / Math.min(...prices) < 1.03);
});

test('before a split, prices are higher by its ratio', () => {
  for (const [date, units] of [
    ['2024-06-10', 1],
    ['2024-06-09', 10],
    ['2020-01-02', 40],
  ] as const) {
    assert.equal(market.unitsSince('US67066G1040', dayNumber(date)), units);
  }
  // A Friday and the following Monday, thus neighbouring trading days. The limits of 8 and 12
  // leave room for a day's movement around the ratio of 10.
  const [old = 0, next = 0] = ['2024-06-07', '2024-06-10'].map((day) =>
    market.closeOn('US67066G1040', dayNumber(day)),
  );
  assert.ok(old / next > 8 && old / next < 12);
  const nvidia = market.find('US67066G1040');
  const close = nvidia && lastClose(market, nvidia, 'USD', new Date('2024-06-10T10:00:00Z'));
  // Friday's close counts old units, so it is divided by 10 to be comparable with Monday's prices.
  assert.equal(close?.value, old / 10);
});

test('funds have the price of the last close and its time', () => {
  const fund = market.find('DE0008491051');
  assert.ok(fund);
  const noon = new Date('2026-03-04T12:00:00Z');
  const price = newestPrice(market, fund, 'USD', noon);
  assert.equal(price?.timestamp, '2026-03-03T22:00:00.000Z');
  assert.deepEqual(price, lastClose(market, fund, 'USD', noon));
});

test('exchange rates fit together', () => {
  const time = new Date('2026-06-15T15:00:00Z');
  const codes = ['EUR', 'USD', 'GBP', 'JPY', 'AED', 'XOF', 'CLF'];
  for (const from of codes) {
    for (const to of codes) {
      const direct = market.rate(from, to, time);
      const around = market.rate(from, 'CHF', time) * market.rate('CHF', to, time);
      assert.ok(direct > 0 && Math.abs(direct / around - 1) < 1e-12, `${from} ${to}`);
    }
  }
  assert.ok(!isCurrency('N/A'));
  assert.throws(() => market.rate('EUR', 'N/A', time), RangeError);
});

test('every run sees the same market', () => {
  const time = new Date('2026-06-15T15:00:00Z');
  assert.equal(market.priceAt(APPLE, time), 268.08);
  assert.equal(market.rate('EUR', 'USD', time).toFixed(6), '0.968467');
});

test('numbers of securities have their right check digit', () => {
  for (const { category, symbol } of market.instruments) {
    const digits = [...symbol].map((sign) => Number.parseInt(sign, 36)).join('');
    // Letters count as 10 to 35, and every second digit from the right is doubled, less 9 if above
    // 9. US0378331005 becomes 30280378331005 with the sum 50, which is divisible by 10.
    const sum = [...digits].reverse().reduce((total, digit, index) => {
      const value = Number(digit) * (1 + (index % 2));
      return total + (value > 9 ? value - 9 : value);
    }, 0);
    assert.ok(category === 'crypto' || (symbol.length === 12 && sum % 10 === 0), symbol);
  }
});
