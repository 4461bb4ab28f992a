import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, control, signIn, statusOf } from '../testing/ask.ts';

const APPLE = 'US0378331005';
const ALLIANZ = 'DE0008404005';
const NESTLE = 'CH0038863350';
const GOLD = 'XC0009655157';

const sandbox = await startSandbox();
after(() => sandbox.close());
beforeEach(() => control(sandbox.url, 'reset', { now: '2026-03-04T12:34:56Z' }));

interface Item {
  isin: string;
  order: number;
}

const run = (query: string, token?: string) => ask(sandbox.url, query, token);

async function read<Result>(operation: string, token?: string): Promise<Result> {
  const { data, errors } = await run(operation, token);
  assert.equal(errors, undefined, operation);
  return data?.result as Result;
}

const WHOLE = 'payload: { offset: 0, limit: 0 }';

async function readList(token?: string, field = `getWatchlistItems(${WHOLE}) { count`) {
  const query = `{ result: ${field} results { isin order } } }`;
  const { results } = await read<{ results: Item[] }>(query, token);
  assert.deepEqual(
    results.map(({ order }) => order),
    results.map((_, index) => index),
  );
  return results.map(({ isin }) => isin);
}

test('a change of the list applies to all sessions of its owner, and to no other member', async () => {
  const [token, elsewhere, other] = await Promise.all([
    signIn(sandbox.url, 'private@example.com'),
    signIn(sandbox.url, 'private@example.com'),
    signIn(sandbox.url, 'new@example.com'),
  ]);
  const before = await readList(other);
  const changes: [mutation: string, expected: string[]][] = [
    [
      `updateWatchlistItem(isin: "${NESTLE}", payload: { order: 1 }) { isin }`,
      [ALLIANZ, NESTLE, APPLE, 'BTC'],
    ],
    [`deleteWatchlistItem(isin: "${APPLE}")`, [ALLIANZ, NESTLE, 'BTC']],
    [`addWatchlistItem(payload: { isin: "${GOLD}" }) { isin }`, [ALLIANZ, NESTLE, 'BTC', GOLD]],
    [
      `addWatchlistItem(payload: { isin: "${APPLE}", order: 0 }) { isin }`,
      [APPLE, ALLIANZ, NESTLE, 'BTC', GOLD],
    ],
    // Bitcoin is on the list already.
    [`addWatchlistItem(payload: { isin: "BTC" }) { isin }`, [APPLE, ALLIANZ, NESTLE, 'BTC', GOLD]],
  ];
  for (const [mutation, expected] of changes) {
    assert.equal((await run(`mutation { ${mutation} }`, token)).errors, undefined, mutation);
    assert.deepEqual(await readList(elsewhere), expected, mutation);
  }
  assert.deepEqual(await readList(other), before);
});

test('invalid changes are refused', async () => {
  const token = await signIn(sandbox.url, 'private@example.com');
  const add = (isin: string) =>
    `mutation { addWatchlistItem(payload: { isin: "${isin}" }) { isin } }`;
  const cases: [status: number, query: string, token?: string][] = [
    [401, add(GOLD)],
    [401, `{ getWatchlistItems(${WHOLE}) { count } }`, 'an old one'],
    [404, add('XX0000000000'), token],
    [
      404,
      `mutation { updateWatchlistItem(isin: "${GOLD}", payload: { order: 0 }) { isin } }`,
      token,
    ],
    [404, '{ getSharedWatchlistItems(code: "unknown") { results { isin } } }'],
  ];
  for (const [status, query, caller] of cases) {
    assert.equal(statusOf(await run(query, caller)), status, query);
  }
  assert.deepEqual(await readList(), [], 'Guests have an empty list.');
});

test('the share code shows the current list', async () => {
  const token = await signIn(sandbox.url, 'private@example.com');
  const share = async () => {
    const mutation = 'mutation { result: createSharedWatchlist(payload: {}) { code } }';
    return (await read<{ code: string }>(mutation, token)).code;
  };
  const code = await share();
  // The application's links accept letters and digits.
  assert.match(code, /^\w+$/);
  assert.equal(await share(), code);
  await run(`mutation { deleteWatchlistItem(isin: "${APPLE}") }`, token);
  const field = `getSharedWatchlistItems(code: "${code}") { profile { username }`;
  assert.deepEqual(await readList(undefined, field), [ALLIANZ, 'BTC', NESTLE]);
});

test('a small chart has a price for every half hour, and the latest one', async () => {
  const chart = 'timeSeries(freq: 30, period: "intraday", currency: "EUR") { timestamp }';
  const { timeSeries } = await read<{ timeSeries: { timestamp: string }[] }>(
    `{ result: getInstrument(symbol: "${APPLE}") { ${chart} } }`,
  );
  const times = timeSeries.map(({ timestamp }) => timestamp.slice(11, 16));
  assert.deepEqual(times.slice(0, 3), ['06:30', '07:00', '07:30']);
  assert.deepEqual(times.slice(-2), ['12:30', '12:34']);
});
