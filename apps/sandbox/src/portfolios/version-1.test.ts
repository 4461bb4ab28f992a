import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createMarket } from '../market/market.ts';
import { readSaved } from '../seed/migrations.ts';
import { createSeed } from '../seed/seed.ts';

test('trades of the first version are kept, but not its samples', () => {
  const purchase = {
    uuid: 'a',
    currency: 'USD',
    isin: 'US0378331005',
    price: '243.85',
    time: '2025-01-02T09:04:00.000Z',
    type: 'BUYING',
    units: '0.4921',
  };
  const portfolio = {
    id: '3',
    uuid: 'cd428659-5d49-464e-8035-cb54922af397',
    is_sample: false,
    name: 'Long-term',
    owner: '1',
    transactions: [purchase],
    use_for_aggregation: false,
  };
  const lists = { accounts: [], mails: [], sessions: [] };
  const portfolios = [portfolio, { ...portfolio, is_sample: true }];
  const saved = readSaved(JSON.stringify({ ...lists, portfolios, version: 1 }), () =>
    createSeed(new Date(), createMarket()),
  );
  assert.ok(typeof saved === 'object');
  const own = saved.state.portfolios.filter(({ owner }) => owner === portfolio.owner);
  assert.equal(own.length, 1);
  const { id, name, transactions, use_for_aggregation } = own[0] ?? {};
  assert.deepEqual([id, name, use_for_aggregation], [3, 'Long-term', false]);
  const { price, price_currency, timestamp, units } = transactions?.[0] ?? {};
  assert.deepEqual(
    [price, price_currency, timestamp, units],
    [purchase.price, purchase.currency, purchase.time, purchase.units],
  );
});
