/*
 * Tests the queries and mutations about instruments against one running sandbox that all tests
 * share. Before each test it is reset to the same Wednesday, on which the expected times and
 * prices rest; the tests also count on this to drop a clock, ratings or notices that an earlier
 * one has changed. Expected answers go through a helper that fails on any GraphQL error, while
 * tests of refusals ask directly and compare the status. Tables of cases become one test for each
 * row.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { after, beforeEach, test } from 'node:test';
import {
  buildSchema,
  type GraphQLNamedType,
  getNamedType,
  isObjectType,
  isUnionType,
} from 'graphql';
import { createMarket } from '../market/market.ts';
import { REPOSITORY, startSandbox } from '../server.ts';
import { ask, control, signIn, statusOf } from '../testing/ask.ts';

interface Point {
  timestamp: string;
  value: number;
}

const APPLE = 'US0378331005';
/**
 * In Berlin it is 13:34:56, in the middle of a trading day, so the intraday prices have begun but
 * not ended.
 */
const WEDNESDAY = '2026-03-04T12:34:56Z';
const sandbox = await startSandbox();
after(() => sandbox.close());
beforeEach(() => control(sandbox.url, 'reset', { now: WEDNESDAY }));

const setClock = (now: string) => control(sandbox.url, 'clock', { now });

/**
 * Reads one field, as a guest unless a token is given. The alias `result` makes the answer easy to
 * unpack whatever the field is called, and the field is the message if the assertion fails.
 */
async function read<Result>(field: string, token?: string): Promise<Result> {
  const { data, errors } = await ask(sandbox.url, `{ result: ${field} }`, token);
  assert.deepEqual(errors, undefined, field);
  return data?.result as Result;
}

test('guests can read everything about each instrument', async () => {
  const schema = buildSchema(
    readFileSync(`${REPOSITORY}libs/gql/schema/remote.schema.graphql`, 'utf8'),
  );
  // Selects every field below a type, so a field that is added to the schema is tested without a
  // change here. Scalars end the recursion with an empty text. It would not end if a type led back
  // to itself.
  const selectAll = (type: GraphQLNamedType): string => {
    if (isUnionType(type)) {
      const members = type.getTypes().map((member) => `... on ${member.name} ${selectAll(member)}`);
      return `{ __typename ${members.join(' ')} }`;
    }
    return isObjectType(type)
      ? `{ ${Object.values(type.getFields())
          .map((field) => `${field.name} ${selectAll(getNamedType(field.type))}`)
          .join(' ')} }`
      : '';
  };
  const everything = selectAll(schema.getType('Instrument') as GraphQLNamedType);
  for (const { symbol } of createMarket().instruments) {
    const { name } = await read<{ name: string }>(
      `getInstrument(symbol: "${symbol}") ${everything}`,
    );
    assert.ok(name);
  }
  // An unknown symbol has to give null without an error, since `read` fails on errors.
  assert.equal(await read('getInstrument(symbol: "XX0000000000") { name }'), null);
});

test('an index has points, and no currency', async () => {
  const [euros, dollars] = await Promise.all(
    ['EUR', 'USD'].map((currency) =>
      read(
        `getInstrument(symbol: "US78378X1072") { lastValue(currency: "${currency}") { currency value } }`,
      ),
    ),
  );
  // The requested currency must make no difference to the points of an index.
  assert.deepEqual(euros, dollars);
  assert.partialDeepStrictEqual(euros, { lastValue: { currency: null } });
});

/**
 * The first time must match exactly, while the number of points only has to lie in a range, whose
 * upper bound comes first.
 */
const series: [isin: string, period: string, first: string, most: number, least: number][] = [
  [APPLE, 'intraday', '2026-03-04T06:30:00.000Z', 100, 70],
  [APPLE, 'week', '2026-02-25T22:00:00.000Z', 250, 120],
  [APPLE, 'month', '2026-02-04T22:00:00.000Z', 200, 80],
  [APPLE, 'year', '2025-03-04T22:00:00.000Z', 270, 250],
  [APPLE, 'all', '2010-01-04T22:00:00.000Z', 900, 800],
  ['BTC', 'intraday', '2026-03-03T23:00:00.000Z', 180, 150],
  // The last second of the year in Berlin.
  ['BTC', 'ytd', '2025-12-31T22:59:59.000Z', 400, 60],
];

for (const [isin, period, first, most, least] of series) {
  test(`${period} prices of ${isin} run from the last close before until now`, async () => {
    const points = await read<Point[]>(
      `timeSeries(isin: "${isin}", period: "${period}", currency: "EUR") { timestamp value }`,
    );
    const times = points.map(({ timestamp }) => timestamp);
    assert.equal(times[0], first);
    assert.equal(times.at(-1), WEDNESDAY.replace('Z', '.000Z'));
    // The list equals its sorted set only if the times ascend without duplicates. Sorting them as
    // text works because they share one ISO format in UTC.
    assert.deepEqual(times, [...new Set(times)].sort());
    assert.ok(times.length >= least && times.length <= most, `${times.length}`);
    const { lastValue } = await read<{ lastValue: Point }>(
      `getInstrument(symbol: "${isin}") { lastValue(currency: "EUR") { value } }`,
    );
    // The chart has to end at the price that the instrument itself shows, or the two would
    // disagree about the same moment.
    assert.equal(points.at(-1)?.value, lastValue.value);
  });
}

/**
 * Friday noon, Saturday and early Monday all show the session of Friday beside the close of
 * Thursday; early on Tuesday, it is that of Monday beside the close of Friday. BTC also has a
 * session on other days, which starts at midnight in Berlin, 23:00 UTC, the very moment of the
 * close before it.
 */
const closes: [isin: string, now: string, opened: string, closed: string][] = [
  [APPLE, '2026-03-06T12:00:00Z', '2026-03-06T06:30', '2026-03-05T22:00'],
  [APPLE, '2026-03-07T15:00:00Z', '2026-03-06T06:30', '2026-03-05T22:00'],
  [APPLE, '2026-03-09T05:00:00Z', '2026-03-06T06:30', '2026-03-05T22:00'],
  [APPLE, '2026-03-10T05:00:00Z', '2026-03-09T06:30', '2026-03-06T22:00'],
  ['BTC', '2026-03-07T05:00:00Z', '2026-03-06T23:00', '2026-03-06T23:00'],
];

for (const [isin, now, opened, closed] of closes) {
  test(`${now} shows the last session of ${isin} beside the close before it`, async () => {
    await setClock(now);
    const [first] = await read<Point[]>(
      `timeSeries(isin: "${isin}", period: "intraday", currency: "USD") { timestamp }`,
    );
    const close = await read<Point>(`getEODValue(isin: "${isin}", currency: "USD") { timestamp }`);
    assert.deepEqual(
      [first, close],
      [opened, closed].map((time) => ({ timestamp: `${time}:00.000Z` })),
    );
  });
}

test('instruments without a price give empty answers', async () => {
  const at = (time: string) =>
    `getPriceAt(symbol: "${APPLE}", currency: "USD", timestamp: "${time}") { value }`;
  assert.deepEqual(
    await read(`timeSeries(isin: "${APPLE}", period: "year", currency: "N/A") { value }`),
    [],
  );
  assert.deepEqual(
    await read('timeSeries(isin: "DE0008491051", period: "intraday", currency: "EUR") { value }'),
    [],
  );
  // There is no price two days ahead of the clock, none before the prices begin in 2010, and none
  // at the earliest moment that a JavaScript date can hold.
  assert.equal(await read(at('2026-03-06T00:00:00.000+01:00')), null);
  assert.equal(await read(at('1999-03-06T00:00:00.000+01:00')), null);
  assert.equal(await read(at('-271821-04-20T00:00:00.000Z')), null);
  // This is 12:35:40 UTC, 44 seconds ahead of the clock, and still has a price.
  assert.ok(await read(at('2026-03-04T13:35:40.000+01:00')));
  // A text that is not a time is a bad request rather than an empty answer.
  assert.equal(statusOf(await ask(sandbox.url, `{ ${at('soon')} }`)), 400);
});

/**
 * Only the best result counts, as the limit is 1. The rows cover spaces around a text, names
 * written without their spaces, the start of an ISIN, words in another order and a list of
 * categories with null in it. Undefined means that nothing may be found.
 */
const searches: [args: string, first: string | undefined][] = [
  ['text: "apple"', APPLE],
  ['text: " Nestle "', 'CH0038863350'],
  ['text: "sp500"', 'US78378X1072'],
  ['text: "sp500", category: etf', 'IE00B5BMR087'],
  ['text: "s&p"', 'US78378X1072'],
  ['text: "cocacola"', 'US1912161007'],
  ['text: "vw"', 'DE0007664039'],
  ['text: "v"', 'US92826C8394'],
  ['text: "de000716"', 'DE0007164600'],
  ['text: "world ishares", categories: [etf, null]', 'IE00B4L5Y983'],
  ['text: "apple", categories: [bond]', undefined],
  ['text: "&"', undefined],
];

for (const [args, symbol] of searches) {
  test(`searching ${args}`, async () => {
    const { results } = await read<{ results: { symbol: string }[] }>(
      `searchInstruments(${args}, limit: 1) { results { symbol } }`,
    );
    assert.equal(results[0]?.symbol, symbol);
  });
}

test('members choose the instruments about which they get notices', async () => {
  // The mutation that creates returns an object, which needs a selection; the one that deletes
  // returns a plain value, which must not have one. The first letter of the name tells them apart.
  const choose = (name: string, symbol = APPLE, token?: string) =>
    ask(
      sandbox.url,
      `mutation { ${name}(symbol: "${symbol}") ${/^c/.test(name) ? '{ symbol }' : ''} }`,
      token,
    );
  const token = await signIn(sandbox.url);
  const notified = async () =>
    (await read<{ notified: boolean }>(`getInstrument(symbol: "${APPLE}") { notified }`, token))
      .notified;

  // A guest without a token is refused with 403, whereas a member gets a 404 for an unknown
  // instrument.
  assert.equal(statusOf(await choose('createNotificationInstrument')), 403);
  assert.equal(statusOf(await choose('createNotificationInstrument', 'nothing', token)), 404);
  await choose('createNotificationInstrument', APPLE, token);
  // The second call must not add a second entry, which the count of 1 below proves.
  await choose('createNotificationInstrument', APPLE, token);
  assert.equal(await notified(), true);
  assert.deepEqual(await read('getNotificationInstruments', token), {
    count: 1,
    results: [{ symbol: APPLE }],
  });
  await choose('deleteNotificationInstrument', APPLE, token);
  assert.equal(await notified(), false);
});

test('instruments that are opened often rise in the rating of the day', async () => {
  const first = async () => {
    const [group] = await read<{ items: { instrument: { symbol: string } }[] }[]>(
      'getDailyRating(category: crypto) { items { instrument { symbol } } }',
    );
    return group?.items[0]?.instrument.symbol;
  };
  // If LTC were first from the start, the views below would prove nothing.
  assert.notEqual(await first(), 'LTC');
  for (let view = 0; view < 20; view += 1) {
    await ask(sandbox.url, 'mutation { ratingUp(symbol: "LTC") }');
  }
  assert.equal(await first(), 'LTC');
});

test('top movers are ordered by their change since the last close', async () => {
  const prices = 'lastValue { value } eodValue { value }';
  const changes = async (ordering: string) => {
    const { items } = await read<{
      items: { instrument: { eodValue: Point; lastValue: Point } }[];
    }>(`getTopMovers(ordering: ${ordering}, limit: 80) { items { instrument { ${prices} } } }`);
    // The change is a ratio, so 1.02 stands for a gain of 2 %.
    return items.map(({ instrument: { eodValue, lastValue } }) => lastValue.value / eodValue.value);
  };
  const gains = await changes('TOP_GAINERS');
  assert.deepEqual(
    gains,
    [...gains].sort((one, other) => other - one),
  );
  // `reverse` changes `gains` itself, so this has to come after the check of its order. The lists
  // mirror each other only as long as the limit cuts off neither.
  assert.deepEqual(await changes('TOP_LOSERS'), gains.reverse());
});

test('dividends are forecasted for a year, each like the one a year earlier', async () => {
  const dividendsOf = async (types: string) => {
    const selection = `dividends(currency: "USD", dividend_type: ${types}) { amount pay_date }`;
    const { fundamentals } = await read<{
      fundamentals: { dividends: { amount: number; pay_date: string }[] };
    }>(`getInstrument(symbol: "${APPLE}") { fundamentals { ... on Stock { ${selection} } } }`);
    return fundamentals.dividends;
  };
  const [regular, forecasted] = [await dividendsOf('[regular]'), await dividendsOf('[forecasted]')];
  // Forecasts are later than regular payments and the newest come first, so both types together
  // are the two lists end to end.
  assert.deepEqual(await dividendsOf('[regular, forecasted]'), [...forecasted, ...regular]);
  assert.deepEqual(
    forecasted.map(({ pay_date }) => pay_date.slice(0, 7)),
    ['2027-02', '2026-11', '2026-08', '2026-05'],
  );
  const amounts = regular.map(({ amount }) => amount);
  // Both lists start with the newest and have four payments a year, so the same index means the
  // same payment one year apart.
  assert.deepEqual(
    forecasted.map(({ amount }) => amount),
    amounts.slice(0, 4),
  );
  // Without a correction, the split of 2020 would be visible here.
  assert.ok(Math.max(...amounts) / Math.min(...amounts) < 4);
});

test('analysts who recommend buying expect a higher price than the last one, the others a lower one', async () => {
  const counts = ['strong_buy', 'buy', 'hold', 'sell', 'strong_sell'] as const;
  const shares = await read<{ eodValue: Point; fundamentals: Record<string, number> }[]>(
    `getInstruments(limit: 500) {
      eodValue { value }
      fundamentals { ... on Stock { ${counts.join(' ')} target_price } }
    }`,
  );
  // Drops instruments that are not stocks, which lack these fields, and stocks without analysts,
  // whose counts are all 0.
  const followed = shares.filter(({ fundamentals }) => counts.some((name) => fundamentals[name]));
  // Without this, the loop would also pass if no instrument were left.
  assert.ok(followed.length > 50);
  for (const { eodValue, fundamentals } of followed) {
    const [strongBuy = 0, buy = 0, hold = 0, sell = 0, strongSell = 0] = counts.map(
      (name) => fundamentals[name],
    );
    assert.ok(hold >= 0);
    // Strong opinions count twice: 10 buy, 2 strong buy and 3 sell give 10 + 4 - 3 = 11, so the
    // target must be above the last close.
    const lean = buy + 2 * strongBuy - sell - 2 * strongSell;
    const expected = (fundamentals.target_price ?? 0) - eodValue.value;
    // The product is positive only if both have the same sign. With a lean of 0, any target
    // passes.
    assert.ok(lean === 0 || lean * expected > 0, JSON.stringify(fundamentals));
  }
});
