/*
 * Checks each row of the table of baskets, so a wrong share in the data fails here.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { readTable } from '../../market/tables.ts';
import { openBasket } from './baskets.ts';

test('the shares of a fund or an index add up to at most 100 %', () => {
  for (const { key } of readTable('baskets')) {
    const { holdings, invest_countries, sectors } = openBasket(key);
    for (const shares of [holdings, invest_countries, sectors]) {
      const sum = shares.reduce((total, { value }) => total + value, 0);
      // The extra 0.05 leaves room for shares that were rounded.
      assert.ok(sum < 100.05, `${key}: ${sum}`);
    }
  }
});
