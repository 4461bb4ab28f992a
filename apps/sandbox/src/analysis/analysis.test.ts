import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import { startSandbox } from '../server.ts';
import { ask, signIn, statusOf } from '../testing/ask.ts';
import type { Holding } from './holdings.ts';
import { writeReport } from './report.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

type Values = { value: number }[];

const LAST = `getLastAnalysis(dashboard_uuid: $uuid) {
  status
  analysis {
    allocation { score assets { value } sectors { value } countries { code value } currencies { value } }
    fees { fee_amount }
    macro_economic_factors { categories { explanation } }
    overview { score }
    recommendations { recommendation }
    risk { instruments_category { count } }
  }
}`;

test('an analysis has the same figures as the portfolio, and only its owner can read it', async () => {
  const [token, other] = [await signIn(sandbox.url), await signIn(sandbox.url, 'new@example.com')];
  const list = await ask(sandbox.url, '{ getDashboards { uuid } }', token);
  assert.ok(list.data);
  const [first] = list.data.getDashboards as { uuid: string }[];
  const variables = { uuid: first?.uuid };
  const read = (by: string) =>
    ask(sandbox.url, `query ($uuid: String) { ${LAST} }`, by, { variables });
  const create =
    'mutation ($uuid: String) { createAnalysis(payload: { dashboard_uuid: $uuid }) { status } }';

  assert.deepEqual((await read(token)).data, { getLastAnalysis: null });
  assert.deepEqual((await ask(sandbox.url, create, token, { variables })).data, {
    createAnalysis: { status: 'IN_PROGRESS' },
  });
  assert.equal(statusOf(await read(other)), 404);
  assert.equal(statusOf(await ask(sandbox.url, create, other, { variables })), 404);
  const count = '{ getAnalysisInfo { analysis } }';
  for (const [by, analysis] of [
    [token, 1],
    [other, 0],
  ] as const) {
    assert.deepEqual((await ask(sandbox.url, count, by)).data, { getAnalysisInfo: { analysis } });
  }
  const analyse = async (name: string, ...entries: string[]) => {
    const make = `mutation { made: createDashboard(payload: { name: "${name}" }) { id uuid } }`;
    const { data } = await ask(sandbox.url, make, other);
    const { id, uuid } = { ...(data?.made as Record<string, string>) };
    for (const entry of entries) {
      const enter = `mutation { createTransaction(payload: { dashboard: ${id}, ${entry} }) { id } }`;
      assert.ok((await ask(sandbox.url, enter, other)).data);
    }
    assert.ok((await ask(sandbox.url, create, other, { variables: { uuid } })).data);
    return { variables: { uuid } };
  };
  const empty = await analyse('Empty');
  const flat = await analyse(
    'Flat',
    `isin: "_CUSTOM_estate_1", security_name: "Flat", transaction_type: "BUYING", units: 1,
     price: 300000, price_currency: "EUR", timestamp: "2024-01-02"`,
  );
  // Fees of 40 for purchases of 2000, half of which were sold again.
  const trade = (type: string, day: string, units: number, costs: number) =>
    `isin: "US0378331005", transaction_type: "${type}", units: ${units}, price: 100,
     price_currency: "USD", costs: ${costs}, costs_currency: "USD", timestamp: "2024-01-${day}"`;
  const traded = await analyse(
    'Traded',
    trade('BUYING', '02', 20, 30),
    trade('SELLING', '03', 10, 10),
  );
  await wait(2100);

  const { getLastAnalysis } = (await read(token)).data as {
    getLastAnalysis: { analysis: Record<string, Record<string, unknown>>; status: string };
  };
  const contents = await ask(
    sandbox.url,
    `query ($uuid: String!) { getDashboard(uuid: $uuid, currency: "USD") {
      costs positions { units lastValue { value } } } }`,
    token,
    { variables },
  );
  assert.ok(contents.data);
  const { costs, positions } = contents.data.getDashboard as {
    costs: number;
    positions: { units: number; lastValue: { value: number } }[];
  };
  const total = positions.reduce((sum, { lastValue, units }) => sum + units * lastValue.value, 0);
  const { allocation = {}, fees, overview } = getLastAnalysis.analysis;
  const { score, ...lists } = allocation;
  assert.equal(getLastAnalysis.status, 'COMPLETED');
  for (const [name, list] of Object.entries(lists)) {
    const sum = (list as Values).reduce((whole, { value }) => whole + value, 0);
    // Prices move between the two answers.
    assert.ok(Math.abs(sum / total - 1) < 0.01, `${name} ${sum} of ${total}`);
  }
  assert.ok(Math.abs(Number(fees?.fee_amount) - costs) < 0.01);
  assert.ok(Number(score) > 0 && Number(score) < 10 && Number(overview?.score) <= 100);
  const codes = (allocation.countries as { code: string }[]).map(({ code }) => code);
  // Bonds name their country instead of its code, and it is the same country.
  assert.ok(codes.includes('DEU') && !codes.includes('Germany'));

  const nothing = await ask(sandbox.url, `query ($uuid: String) { ${LAST} }`, other, empty);
  assert.match(JSON.stringify(nothing.data), /"overview":\{"score":0\}.*has a value yet/);
  const property = await ask(sandbox.url, `query ($uuid: String) { ${LAST} }`, other, flat);
  assert.match(JSON.stringify(property.data), /100 % of your portfolio is in [^"]* property/);
  const costly = await ask(sandbox.url, `query ($uuid: String) { ${LAST} }`, other, traded);
  assert.match(JSON.stringify(costly.data), /Trading has cost you 2 % of what you invested/);
});

const hold = (category: string, currency: string, value: number): Holding => ({
  category,
  countries: [['Other', 1]],
  currencies: [[currency, 1]],
  name: currency,
  sectors: [['Other', 1]],
  value,
});

test('a portfolio worth less than a cent gets the same marks as one with more of the same', () => {
  const [little, much] = [0.001, 1000].map((value) => {
    const holdings = [hold('stock', 'USD', value), hold('crypto', 'Crypto', 2 * value)];
    const { allocation, overview } = writeReport({ costs: 0, holdings, invested: value }, 'EUR');
    return [allocation.score, overview.score];
  });
  assert.deepEqual(little, much);
});

test('the exposure to exchange rates is measured against the member’s own currency', () => {
  const holdings = [
    hold('stock', 'USD', 70),
    hold('crypto', 'Crypto', 10),
    hold('stock', 'EUR', 20),
  ];
  for (const [currency, part] of [
    ['EUR', '80 %'],
    ['USD', '30 %'],
    ['CHF', '100 %'],
  ] as const) {
    const report = writeReport({ costs: 0, holdings, invested: 50 }, currency);
    const [rates] = report.macro_economic_factors.categories;
    assert.ok(rates?.explanation.startsWith(`${part} `), rates?.explanation);
    assert.ok(rates?.explanation.includes(currency));
  }
});
