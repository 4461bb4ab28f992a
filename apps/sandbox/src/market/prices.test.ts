/*
 * Checks the prices in hundredths for every listed security: the reference value on 2025-01-02,
 * moderate daily changes over eleven years, and one fixed value that reveals any change of the
 * price model.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { priceInCents } from './prices.ts';
import { securities } from './securities.ts';

const DAY_MS = 86_400_000;

test('prices move believably from day to day and rest at weekends', () => {
  for (const { isin, name, reference } of securities.values()) {
    assert.equal(priceInCents(isin, new Date('2025-01-02')), reference);
    // Starts one day before the loop, so that its first day has a price to compare with.
    let before = priceInCents(isin, new Date('2018-12-31')) ?? 0;
    for (let time = Date.parse('2019-01-01'); time < Date.parse('2030-01-01'); time += DAY_MS) {
      const day = new Date(time);
      // A missing price becomes 0 and fails the check below.
      const price = priceInCents(isin, day) ?? 0;
      const change = Math.abs(price / before - 1);
      const most = [0, 6].includes(day.getUTCDay()) ? 0 : 0.2;
      assert.ok(price > 0 && change <= most, `${name} on ${day.toISOString()}: ${change}`);
      before = price;
    }
  }
});

test('every run sees the same market', () => {
  assert.equal(priceInCents('US0378331005', new Date('2026-06-15T15:00:00Z')), 255_79);
});
