import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, control, signIn } from '../testing/ask.ts';

const REALTY_INCOME = 'US7561091049';
const sandbox = await startSandbox();
after(() => sandbox.close());

interface Dividend {
  amount: number;
  dividend_type: string;
  isin: string;
  pay_date: string;
}

test('a coupon is one amount with one unit', async () => {
  await control(sandbox.url, 'reset', { now: '2026-08-14T10:00:00Z' });
  await control(sandbox.url, 'clock', { now: '2026-08-16T10:00:00Z' });
  const list = 'getDashboardAggregatedTransactions(transaction_type: "COUPON")';
  const query = `{ list: ${list} { results { price timestamp units } } }`;
  const { data } = await ask(sandbox.url, query, await signIn(sandbox.url));
  // The newest one was booked in the meantime.
  const results = ['2026', '2025'].map((year) => ({
    price: 69.7,
    timestamp: `${year}-08-15T11:29:00.000Z`,
    units: 1,
  }));
  assert.deepEqual(data, { list: { results } });
});

test('forecasted dividends are booked on their day, with a notice, for the units of the ex-dividend day', async () => {
  await control(sandbox.url, 'reset', { now: '2026-01-10T10:00:00Z' });
  let token = await signIn(sandbox.url);
  const read = async <Result>(field: string) => {
    const { data, errors } = await ask(sandbox.url, `{ result: ${field} }`, token);
    assert.deepEqual(errors, undefined);
    return data?.result as Result;
  };
  const portfolios = await read<{ id: number; name: string; uuid: string }[]>(
    'getDashboards { id name uuid }',
  );
  const { id, uuid } = portfolios.find(({ name }) => name === 'Dividends') ?? {};
  const readAll = async () => {
    const { dividends } = await read<{ dividends: number }>(
      `getDashboard(uuid: "${uuid}", currency: "USD") { dividends }`,
    );
    const list = await read<Dividend[]>(
      `getDashboardDividends(uuid: "${uuid}", currency: "USD", dividend_type: [regular]) {
        amount dividend_type isin pay_date
      }`,
    );
    const [next] = list.filter(
      ({ isin, pay_date }) => isin === REALTY_INCOME && pay_date > '2026-01-10',
    );
    return { dividends, list, next };
  };
  const countNotices = async () =>
    (await read<{ count: number }>('getNotifications { count }')).count;

  const before = await readAll();
  const notices = await countNotices();
  assert.equal(before.next?.pay_date, '2026-01-22');
  await control(sandbox.url, 'clock', { now: '2026-01-21T10:00:00Z' });
  token = await signIn(sandbox.url);
  const purchase = `dashboard: ${id}, isin: "${REALTY_INCOME}", price: 50, price_currency: "USD",
    timestamp: "2026-01-21T09:00:00Z", transaction_type: "BUYING", units: 10`;
  const buy = `mutation { createTransaction(payload: { ${purchase} }) { id } }`;
  assert.equal((await ask(sandbox.url, buy, token)).errors, undefined);
  for (const [now, paid] of [
    ['2026-01-25T10:00:00Z', 1],
    ['2026-01-25T10:05:00Z', 1],
    ['2026-07-25T10:00:00Z', 7],
  ] as const) {
    await control(sandbox.url, 'clock', { now });
    token = await signIn(sandbox.url);
    const { dividends, list, next } = await readAll();
    assert.deepEqual(next, before.next);
    const received = list.filter(({ pay_date }) => pay_date > '2026-01-10' && pay_date < now);
    assert.equal(received.filter(({ isin }) => isin === REALTY_INCOME).length, paid);
    const sum = received.reduce((all, { amount }) => all + amount, 0);
    assert.ok(Math.abs(dividends - before.dividends - sum) < 1e-6);
    assert.ok((await countNotices()) > notices);
  }
});
