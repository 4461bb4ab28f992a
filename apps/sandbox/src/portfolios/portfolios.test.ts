import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { startSandbox } from '../server.ts';
import {
  type Answer,
  ask,
  control,
  faultsOf,
  readOutbox,
  signIn,
  statusOf,
} from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

let token: string;
beforeEach(async () => {
  await control(sandbox.url, 'reset', { now: '2026-05-06T10:00:00Z' });
  token = await signIn(sandbox.url, 'new@example.com');
});

const purchase = {
  isin: 'US0378331005',
  price: 100.1,
  price_currency: 'EUR',
  timestamp: '2026-05-05T12:00:00.000Z',
  transaction_type: 'BUYING',
  units: 3,
};

test('a sample is shown until there is a real portfolio, and again after the last one was deleted', async () => {
  assert.deepEqual(await listNames(), ['Sample portfolio']);
  const { id, uuid } = await createPortfolio('Individual');
  assert.deepEqual(await listNames(), ['Individual', 'Sample portfolio']);
  await enter({ ...purchase, dashboard: id });
  assert.deepEqual(await listNames(), ['Individual']);
  await tell(`mutation { deleteDashboard(uuid: "${uuid}") }`);
  assert.deepEqual(await listNames(), ['Sample portfolio']);
});

test('figures follow every change of a transaction, to the last digit', async () => {
  const { id, uuid } = await createPortfolio('Individual');
  const first = await enter({ ...purchase, dashboard: id });
  assert.deepEqual(await readHoldings(uuid), { capital_invested: 300.3, units: [3] });
  await correct(first, { price_currency: 'EUR', units: 0.3 });
  assert.deepEqual(await readHoldings(uuid), { capital_invested: 30.03, units: [0.3] });
  await enter({ ...purchase, dashboard: id, isin: 'BTC' });
  await tell(`mutation { deleteTransaction(id: ${first}) }`);
  await tell(
    `mutation { cleanUpDashboardTransactions(payload: { dashboard_id: ${id}, isin: "BTC" }) }`,
  );
  assert.deepEqual(await readHoldings(uuid), { capital_invested: 0, units: [] });
});

const REGISTER = `mutation ($payload: RegisterInput!) { registerUser(payload: $payload) { id } }`;
const VERIFY = `mutation ($payload: VerifyRegistrationInput!) {
  answer: verifyRegistration(payload: $payload) { token }
}`;

/** Registers and confirms an account. Only the registration contains the time zone. */
async function register(url: string, email: string, headers: Record<string, string>) {
  const payload = { email: `ada.${email}`, password: 'Compound7' };
  await ask(url, REGISTER, undefined, { headers, variables: { payload } });
  const [mail] = await readOutbox(url);
  const { email: _, ...link } = Object.fromEntries(new URL(mail?.link ?? '').searchParams);
  const proof = { ...link, timestamp: Number(link.timestamp) };
  const { data } = await ask(url, VERIFY, undefined, { variables: { payload: proof } });
  assert.ok(data);
  return (data.answer as { token: string }).token;
}

for (const [timeZone, now, date, open = signIn] of [
  ['America/New_York', '2027-01-01T01:30:00Z', '2026-12-31'],
  ['Europe/Berlin', '2026-12-31T23:30:00Z', '2027-01-01'],
  ['Pacific/Auckland', '2026-12-31T11:30:00Z', '2027-01-01'],
  ['Pacific/Auckland', '2026-12-31T11:30:00Z', '2027-01-01', register],
  ['Atlantis', '2026-12-31T22:30:00Z', '2026-12-31'],
] as const) {
  test(`a sale at ${now} counts for ${date} in ${timeZone} after ${open.name}`, async () => {
    await control(sandbox.url, 'reset', { now });
    token = await open(sandbox.url, 'new@example.com', { timezone: timeZone });
    const { id, uuid } = await createPortfolio('Individual');
    await enter({ ...purchase, dashboard: id });
    await enter({ ...purchase, dashboard: id, timestamp: now, transaction_type: 'SELLING' });
    assert.deepEqual((await readHoldings(uuid)).units, [0]);
    await control(sandbox.url, 'clock', { now: '2027-01-05T12:00:00Z' });
    const { performance } = await tell<{
      performance: { timeseries: { date: string; invested_capital: number }[] };
    }>(`{
      performance: getPortfolioPerformance(uuid: "${uuid}", currency: "EUR") {
        timeseries { date invested_capital }
      }
    }`);
    const sold = performance.timeseries.find(({ invested_capital }) => !invested_capital);
    assert.equal(sold?.date, date);
  });
}

test('an allowance is converted to the displayed currency', async () => {
  const { uuid } = await createPortfolio('Individual');
  const choose = (currency: string) =>
    tell(`mutation { updateUser(payload: { currency: "${currency}" }) { id } }`);
  const read = async () => {
    const { list } = await tell<{ list: { tax_allowance: number }[] }>(
      '{ list: getDashboards { tax_allowance } }',
    );
    return list[0]?.tax_allowance ?? 0;
  };
  const enter = (allowance: number) =>
    tell(
      `mutation { updateDashboard(uuid: "${uuid}", payload: { tax_allowance: ${allowance} }) { id } }`,
    );
  await enter(1000);
  await choose('JPY');
  assert.ok((await read()) > 100_000);
  await choose('EUR');
  assert.equal(await read(), 1000);
  // A new amount is in the currency in which it was entered.
  await choose('JPY');
  await enter(2000);
  assert.equal(await read(), 2000);
});

test('a bond is worth its nominal amount times its price in percent, whatever its par value is', async () => {
  const { id, uuid } = await createPortfolio('Individual');
  // 5,000 in pieces of 1,000, which the form shows as 50 hundreds when it is opened again.
  const bond = { ...purchase, isin: 'ES0000012L78', price: 98.5 };
  const entry = await enter({ ...bond, dashboard: id, units: 5 });
  assert.deepEqual(await readHoldings(uuid), { capital_invested: 4925, units: [50] });
  await correct(entry, { price: 100, units: 40 });
  assert.deepEqual(await readHoldings(uuid), { capital_invested: 4000, units: [40] });
  // An input that contains the ISIN counts in pieces again, also when the request is repeated.
  await correct(entry, { isin: bond.isin, units: 5 });
  assert.deepEqual(await readHoldings(uuid), { capital_invested: 5000, units: [50] });

  await enter({ ...bond, dashboard: id, price: 177.5, transaction_type: 'COUPON', units: 1 });
  const query = `{ dashboard: getDashboard(uuid: "${uuid}", currency: "EUR") { interests } }`;
  assert.deepEqual(await tell(query), { dashboard: { interests: 177.5 } });
});

test('a custom instrument is described by its transaction', async () => {
  const { id, uuid } = await createPortfolio('Individual');
  const isin = '_CUSTOM_art_4711';
  const painting = { current_price: 800, isin, security_name: 'Harbour at night', units: 1 };
  await enter({ ...purchase, ...painting, dashboard: id });
  const { dashboard } = await tell<{ dashboard: unknown }>(`{
    dashboard: getDashboard(uuid: "${uuid}", currency: "EUR") {
      positions { security_name instrument { category symbol } lastValue { value } }
    }
  }`);
  const instrument = { category: 'art', symbol: isin };
  assert.deepEqual(dashboard, {
    positions: [{ instrument, lastValue: { value: 800 }, security_name: 'Harbour at night' }],
  });
});

test('a rent that is corrected to a purchase has the value that is entered with it', async () => {
  const { id, uuid } = await createPortfolio('Individual');
  const flat = { ...purchase, isin: '_CUSTOM_estate_1', security_name: 'Flat', units: 1 };
  const rent = await enter({ ...flat, dashboard: id, transaction_type: 'RENT' });
  await correct(rent, { current_price: 800, price_currency: 'EUR', transaction_type: 'BUYING' });
  const { dashboard } = await tell<{ dashboard: unknown }>(`{
    dashboard: getDashboard(uuid: "${uuid}", currency: "EUR") { positions { lastValue { value } } }
  }`);
  assert.deepEqual(dashboard, { positions: [{ lastValue: { value: 800 } }] });
});

test('a flat with rents gets its new name in all lists', async () => {
  const flat = { ...purchase, isin: '_CUSTOM_estate_1', security_name: 'Flat', units: 1 };
  const [one, other] = [await createPortfolio('One'), await createPortfolio('Two')];
  const bought = await enter({ ...flat, dashboard: one.id });
  await enter({ ...flat, dashboard: one.id, transaction_type: 'RENT' });
  await enter({ ...flat, dashboard: other.id });
  await correct(bought, { price_currency: 'EUR', security_name: 'Flat in Ghent' });
  for (const { uuid } of [one, other]) {
    const { dashboard, page } = await tell<{
      dashboard: { positions: { security_name: string }[] };
      page: { results: { instrument: { short_name: string }; security_name: string }[] };
    }>(`{
      dashboard: getDashboard(uuid: "${uuid}", currency: "EUR") { positions { security_name } }
      page: getDashboardTransactions(uuid: "${uuid}") {
        results { instrument { short_name } security_name }
      }
    }`);
    const names = page.results.flatMap((row) => [row.instrument.short_name, row.security_name]);
    const [position] = dashboard.positions;
    assert.deepEqual(new Set([position?.security_name, ...names]), new Set(['Flat in Ghent']));
  }
});

test('an account that was entered in the wrong currency is corrected for its past too', async () => {
  const { id, uuid } = await createPortfolio('Individual');
  const account = { isin: '_CUSTOM_cash_1', price: 1000, security_name: 'Savings', units: 1 };
  const timestamp = '2026-05-01T12:00:00Z';
  const deposit = await enter({
    ...account,
    dashboard: id,
    price_currency: 'JPY',
    timestamp,
    transaction_type: 'DEPOSIT',
  });
  await correct(deposit, { price_currency: 'EUR' });
  const { series } = await tell<{ series: { value: number }[] }>(
    `{ series: getDashboardTimeSeries(uuid: "${uuid}", currency: "EUR", period: "year") { value } }`,
  );
  assert.deepEqual(new Set(series.map(({ value }) => value)), new Set([1000]));
});

const mistakes: [name: string, input: object, status: number, field?: string][] = [
  ['an unknown instrument', { isin: 'US0000000000' }, 400, 'isin'],
  ['an asset of no known kind', { isin: '_CUSTOM_stock_1' }, 400, 'isin'],
  ['a nameless asset', { isin: '_CUSTOM_art_1' }, 400, 'security_name'],
  ['a negative price', { price: -1 }, 400, 'price'],
  ['no units', { units: 0 }, 400, 'units'],
  ['a number that is too large', { units: 1e300 }, 400, 'units'],
  ['an amount that is a text', { price: '12,5' }, 400],
  ['a day that does not exist', { timestamp: '2026-02-30T10:00:00Z' }, 400, 'timestamp'],
  ['a mistyped year', { timestamp: '0206-05-01' }, 400, 'timestamp'],
  ['an unknown currency', { price_currency: 'XXL' }, 400, 'price_currency'],
  ['a split', { transaction_type: 'SPLIT' }, 400, 'transaction_type'],
  ['a name that is too long', { security_name: 'x'.repeat(256) }, 400, 'security_name'],
  ['another member’s portfolio', { dashboard: 1 }, 404],
  ['the sample portfolio', { dashboard: 1_000_000_000 }, 403],
];

test('invalid transactions aren’t stored', async () => {
  const { id, uuid } = await createPortfolio('Individual');
  for (const [name, input, status, field] of mistakes) {
    const payload = { dashboard: id, ...purchase, ...input };
    const variables = { payload: { transactions: [{ ...purchase, dashboard: id }, payload] } };
    const answer = await ask(sandbox.url, IMPORT, token, { variables });
    assert.equal(statusOf(answer), status, name);
    if (field) {
      assert.ok(Object.keys(faultsOf(answer) ?? {}).includes(field), name);
    }
  }
  assert.deepEqual(await readHoldings(uuid), { capital_invested: 0, units: [] });
});

test('a portfolio can be moved, but only by its owner', async () => {
  for (const name of ['One', 'Two', 'Three']) {
    await createPortfolio(name);
  }
  const { uuid } = await createPortfolio('Four');
  const move = `mutation { updateDashboard(uuid: "${uuid}", payload: { order: 1 }) { order } }`;
  const other = await signIn(sandbox.url);
  assert.equal(statusOf(await ask(sandbox.url, move, other)), 404);
  assert.deepEqual(await tell(move), { updateDashboard: { order: 1 } });
  assert.deepEqual(await listNames(), ['One', 'Four', 'Two', 'Three', 'Sample portfolio']);
});

test('the sample portfolio can be moved beside empty ones, but not changed', async () => {
  for (const name of ['One', 'Two']) {
    await createPortfolio(name);
  }
  const { data } = await ask(sandbox.url, '{ getDashboards { uuid } }', token);
  assert.ok(data);
  const [one, , sample] = data.getDashboards as { uuid: string }[];
  const update = (uuid: string | undefined, change: string) =>
    ask(
      sandbox.url,
      `mutation { updateDashboard(uuid: "${uuid}", payload: { ${change} }) { order } }`,
      token,
    );
  assert.deepEqual((await update(sample?.uuid, 'order: 1')).data, {
    updateDashboard: { order: 1 },
  });
  assert.deepEqual(await listNames(), ['One', 'Sample portfolio', 'Two']);
  await update(one?.uuid, 'order: 2');
  assert.deepEqual(await listNames(), ['Sample portfolio', 'Two', 'One']);
  assert.equal(statusOf(await update(sample?.uuid, 'order: 1, name: "Mine"')), 403);
});

test('ids of a portfolio don’t give access to it', async () => {
  const { id, uuid } = await createPortfolio('Individual');
  const entry = await enter({ ...purchase, dashboard: id });
  const other = await signIn(sandbox.url);
  const portfolio = `uuid: "${uuid}"`;
  const inEuro = `${portfolio}, currency: "EUR"`;
  for (const operation of [
    `query { getDashboard(${inEuro}) { costs } }`,
    `query { getDashboardDividends(${inEuro}, dividend_type: [regular]) { amount } }`,
    `query { getDashboardIntradayPerformance(${inEuro}) { isin } }`,
    `query { getDashboardTimeSeries(${inEuro}) { value } }`,
    `query { getDashboardTransactions(${portfolio}) { count } }`,
    `query { getPortfolioPerformance(${inEuro}) { __typename } }`,
    `query { getBenchmark(${inEuro}, symbols: []) { __typename } }`,
    `mutation { shareDashboard(${portfolio}) { code } }`,
    `mutation { deleteDashboard(${portfolio}) }`,
    `mutation { cleanUpDashboardTransactions(payload: { dashboard_id: ${id}, isin: "${purchase.isin}" }) }`,
    `mutation { updateTransaction(id: ${entry}, payload: { price_currency: "EUR" }) { id } }`,
    `mutation { deleteTransaction(id: ${entry}) }`,
  ]) {
    assert.equal(statusOf(await ask(sandbox.url, operation, other)), 404, operation);
  }
  assert.deepEqual((await readHoldings(uuid)).units, [3]);
});

test('transactions come newest first, by page and filter', async () => {
  const { id, uuid } = await createPortfolio('Individual');
  for (const [day, isin] of [
    ['03', 'BTC'],
    ['05', 'ETH'],
    ['04', 'BTC'],
  ]) {
    await enter({ ...purchase, dashboard: id, isin, timestamp: `2026-05-${day}T12:00:00Z` });
  }
  const read = async (filter: string) => {
    const { page } = await tell<{ page: { count: number; results: { timestamp: string }[] } }>(
      `{ page: getDashboardTransactions(uuid: "${uuid}", ${filter}) { count results { timestamp } } }`,
    );
    return [page.count, ...page.results.map(({ timestamp }) => timestamp.slice(8, 10))];
  };
  assert.deepEqual(await read('limit: 2, offset: 0'), [3, '05', '04']);
  assert.deepEqual(await read('limit: 2, offset: 2'), [3, '03']);
  assert.deepEqual(await read('limit: 0, offset: 0'), [3]);
  assert.deepEqual(await read('isin__in: ["BTC"], transaction_type__in: ["BUYING"]'), [
    2,
    '04',
    '03',
  ]);
  assert.deepEqual(await read('transaction_type__in: ["SELLING"]'), [0]);
});

test('a share with hidden amounts shows returns, but no real amounts', async () => {
  const owner = await signIn(sandbox.url);
  const { list } = await tell<{ list: { uuid: string }[] }>(
    '{ list: getDashboards { uuid } }',
    {},
    owner,
  );
  const [uuid = ''] = list.map((portfolio) => portfolio.uuid);
  const options = '{ covered: true, covered_author: true }';
  const share = `mutation { shared: shareDashboard(uuid: "${uuid}", payload: ${options}) { code } }`;
  const { shared } = await tell<{ shared: { code: string } }>(share, {}, owner);
  assert.match(shared.code, /^[a-zA-Z0-9]{10}$/);
  assert.deepEqual(await tell(share, {}, owner), { shared });

  const [open, covered] = [await readShare(uuid, owner), await readShare(shared.code)];
  assert.deepEqual(covered.prices, open.prices);
  const [cover = 1] = covered.hidden.map((amount, index) => amount / (open.hidden[index] ?? 0));
  assert.ok(Math.abs(cover - 1) > 1e-6);
  for (const [index, amount] of open.hidden.entries()) {
    assert.ok(Math.abs((covered.hidden[index] ?? 0) / (amount * cover) - 1) < 0.002);
  }
  for (const [index, point] of open.returns.entries()) {
    assert.ok(Math.abs((covered.returns[index] ?? 0) - point) < 0.001);
  }
  const watch = covered.positions.find(({ isin }) => isin.startsWith('_CUSTOM_collectable'));
  assert.equal(watch?.units, 1);

  const event = `{ data: { code: "${shared.code}" }, event_name: "shared_dashboard_viewed" }`;
  await tell(`mutation { analyticsEventTrack(payload: ${event}) }`);
  const views = `{ count: getSharedDashboardEventsCount(
    code: "${shared.code}", event_name: "shared_dashboard_viewed"
  ) }`;
  assert.deepEqual(await tell(views), { count: 1 });
});

test('each choice of what is shared has its own code, which shows nothing else', async () => {
  const owner = await signIn(sandbox.url);
  const { list } = await tell<{ list: { uuid: string }[] }>(
    '{ list: getDashboards { uuid } }',
    {},
    owner,
  );
  const choices = [false, true].flatMap((covered) =>
    [false, true].map((covered_author) => ({ covered, covered_author })),
  );
  for (const [operation, input] of [
    [`shareDashboard(uuid: "${list[0]?.uuid}", payload: $payload)`, 'ShareDashboardInput'],
    ['shareAggregatedDashboard(payload: $payload)', 'ShareAggregatedDashboardInput'],
  ]) {
    const share = async (payload: object) => {
      const mutation = `mutation ($payload: ${input}!) { shared: ${operation} { code } }`;
      const { shared } = await tell<{ shared: { code: string } }>(mutation, { payload }, owner);
      return shared.code;
    };
    const codes = await Promise.all(choices.map(share));
    for (const [index, { covered, covered_author }] of choices.entries()) {
      assert.equal(await share({ covered, covered_author }), codes[index]);
      const { seen } = await tell<{ seen: unknown }>(
        `{ seen: getDashboard(uuid: "${codes[index]}", currency: "EUR") {
          is_covered is_covered_author profile { username }
        } }`,
        {},
        '',
      );
      const profile = covered_author ? null : { username: 'clara.brandt' };
      assert.deepEqual(seen, { is_covered: covered, is_covered_author: covered_author, profile });
      const entries = `{ getDashboardTransactions(uuid: "${codes[index]}") { count } }`;
      assert.equal(statusOf(await ask(sandbox.url, entries, token)), 404);
    }
  }
});

test('guests get empty positions instead of an error', async () => {
  const answer = await ask(
    sandbox.url,
    `{
      getAggregatedDashboard(currency: "EUR", isin: "BTC") { costs }
      getAggregatedDashboardDividends(currency: "EUR", dividend_type: regular) { amount }
      getAggregatedDashboardIntradayPerformance(currency: "EUR") { isin }
    }`,
  );
  assert.deepEqual(answer, {
    data: {
      getAggregatedDashboard: null,
      getAggregatedDashboardDividends: [],
      getAggregatedDashboardIntradayPerformance: [],
    },
  });
  const closed =
    '{ getDashboard(currency: "EUR", uuid: "cd428659-5d49-464e-8035-cb54922af397") { costs } }';
  assert.equal(statusOf(await ask(sandbox.url, closed)), 401);
  assert.equal(statusOf(await ask(sandbox.url, closed, token)), 404);
});

const IMPORT = `mutation ($payload: TransactionImportInput!) {
  importTransactions(payload: $payload) { id }
}`;

/** Sends a request as a member and gives the data. Errors make the test fail. */
async function tell<Data>(query: string, variables = {}, as = token): Promise<Data> {
  const answer: Answer = await ask(sandbox.url, query, as, { variables });
  assert.equal(answer.errors, undefined, JSON.stringify(answer.errors));
  return answer.data as Data;
}

async function listNames(): Promise<string[]> {
  const { list } = await tell<{ list: { name: string }[] }>('{ list: getDashboards { name } }');
  return list.map(({ name }) => name);
}

async function createPortfolio(name: string) {
  const { created } = await tell<{ created: { id: number; uuid: string } }>(
    `mutation { created: createDashboard(payload: { name: "${name}" }) { id uuid } }`,
  );
  return created;
}

async function enter(payload: object): Promise<number> {
  const { created } = await tell<{ created: { id: number } }>(
    `mutation ($payload: TransactionCreateInput!) {
      created: createTransaction(payload: $payload) { id }
    }`,
    { payload },
  );
  return created.id;
}

const correct = (id: number, payload: object) =>
  tell(
    `mutation ($payload: TransactionUpdateInput!) {
      updateTransaction(id: ${id}, payload: $payload) { id }
    }`,
    { payload },
  );

async function readHoldings(uuid: string) {
  const { dashboard } = await tell<{
    dashboard: { capital_invested: number; positions: { units: number }[] };
  }>(`{
    dashboard: getDashboard(uuid: "${uuid}", currency: "EUR") { capital_invested positions { units } }
  }`);
  const { capital_invested, positions } = dashboard;
  return { capital_invested, units: positions.map(({ units }) => units) };
}

/** Reads a portfolio. `hidden` contains the amounts that a covered share hides. */
async function readShare(uuid: string, as?: string) {
  const { benchmark, dashboard, performance, series } = await tell<{
    benchmark: { values: Record<string, number> }[];
    dashboard: {
      capital_invested: number;
      positions: { isin: string; lastValue: { value: number }; units: number }[];
    };
    performance: { timeseries: { relative_return: number }[] };
    series: { value: number }[];
  }>(
    `{
      benchmark: getBenchmark(uuid: "${uuid}", currency: "EUR", symbols: []) { values }
      dashboard: getDashboard(uuid: "${uuid}", currency: "EUR") {
        capital_invested positions { isin lastValue { value } units }
      }
      performance: getPortfolioPerformance(uuid: "${uuid}", currency: "EUR") {
        timeseries { relative_return }
      }
      series: getDashboardTimeSeries(uuid: "${uuid}", currency: "EUR", period: "year") { value }
    }`,
    {},
    as ?? '',
  );
  const { capital_invested, positions } = dashboard;
  const priced = positions.filter(({ isin }) => !isin.startsWith('_CUSTOM'));
  return {
    hidden: [
      capital_invested,
      ...priced.flatMap(({ units }) => (units > 0 ? [units] : [])),
      ...series.map(({ value }) => value),
    ],
    positions,
    prices: priced.map(({ lastValue }) => lastValue),
    returns: [
      ...performance.timeseries.map(({ relative_return }) => relative_return),
      ...benchmark.map(({ values }) => (values[uuid] ?? 0) / 100),
    ],
  };
}
