import assert from 'node:assert/strict';
import { after, beforeEach, test } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';
import { startSandbox } from '../server.ts';
import { ask, control, signIn, statusOf } from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());
beforeEach(() => control(sandbox.url, 'reset'));

const question = 'query Greeting { __typename }';

test('an answer can fail as often as asked, by operation or root field', async () => {
  const failure = { kind: 'error', status: 404, body: { detail: 'gone' } };
  await control(sandbox.url, 'answers', { operation: 'Greeting', times: 2, ...failure });
  await control(sandbox.url, 'answers', { operation: 'me', times: 1, ...failure });

  const first = await ask(sandbox.url, question);
  assert.deepEqual(first.errors?.[0]?.extensions.response.body, { detail: 'gone' });
  const next = ['{ __typename }', question, question, '{ me { id } }', '{ me { id } }'];
  const statuses = [];
  for (const query of next) {
    statuses.push(statusOf(await ask(sandbox.url, query)));
  }
  assert.deepEqual(statuses, [undefined, 404, undefined, 404, 401]);
});

test('an answer can be lost or late', async () => {
  await control(sandbox.url, 'answers', { operation: 'Greeting', kind: 'network', times: 1 });
  await assert.rejects(ask(sandbox.url, question), TypeError);

  await control(sandbox.url, 'answers', { operation: 'Greeting', kind: 'delay', times: 1, ms: 80 });
  const start = performance.now();
  assert.deepEqual(await ask(sandbox.url, question), { data: { __typename: 'Query' } });
  assert.ok(performance.now() - start >= 75);
});

test('lists of objects can have holes, and free JSON stays as it is', async () => {
  const token = await signIn(sandbox.url);
  const read = async (limit: number) => {
    const fields = '__typename code description_delta';
    const query = `{ list: getActivities(limit: ${limit}) { results { ${fields} } } }`;
    const { data } = await ask(sandbox.url, query, token);
    return (data?.list as { results: unknown[] } | undefined)?.results ?? [];
  };
  const [first, second, third, fourth, fifth] = await read(5);
  await control(sandbox.url, 'answers', { operation: '*', kind: 'holes', times: 2 });
  assert.deepEqual(await read(5), [null, second, null, fourth, null]);
  assert.deepEqual(await read(2), [null, first, second, null]);
  assert.deepEqual(await read(5), [first, second, third, fourth, fifth]);
});

test('a request can stay without an answer, whether the operation was executed or not', async () => {
  const token = await signIn(sandbox.url);
  const create = 'mutation { createDashboard(payload: { name: "Booked" }) { id } }';
  const isBooked = async () => {
    const { data } = await ask(sandbox.url, '{ getDashboards { name } }', token);
    return JSON.stringify(data).includes('Booked');
  };
  for (const done of [false, true]) {
    const rule = { operation: 'createDashboard', kind: 'silence', done };
    await control(sandbox.url, 'answers', rule);
    const answer = ask(sandbox.url, create, token).catch(() => 'cut off');
    assert.equal(await Promise.race([answer, wait(200, 'silence')]), 'silence');
    assert.equal(await isBooked(), done);
  }
});

test('a session can be ended from outside, and only that of the given member', async () => {
  const [token, other] = [await signIn(sandbox.url), await signIn(sandbox.url, 'new@example.com')];
  await control(sandbox.url, 'sessions/end', { email: 'demo@example.com' });
  assert.equal(statusOf(await ask(sandbox.url, '{ me { id } }', token)), 401);
  assert.ok((await ask(sandbox.url, '{ me { id } }', other)).data);
});

test('a reset ends sessions, rules and a stopped clock', async () => {
  const token = await signIn(sandbox.url);
  const stopped = await control(sandbox.url, 'clock', { now: '2020-02-03T04:05:06Z' });
  assert.deepEqual(await stopped.json(), { now: '2020-02-03T04:05:06.000Z' });
  await control(sandbox.url, 'answers', { operation: 'Greeting', kind: 'network', times: 9 });
  await control(sandbox.url, 'reset');

  assert.equal(statusOf(await ask(sandbox.url, '{ me { id } }', token)), 401);
  assert.ok((await ask(sandbox.url, question)).data);
  const quote = { isin: 'US0378331005', currency: 'USD', value: 1 };
  const { timestamp } = (await (await control(sandbox.url, 'quotes', quote)).json()) as {
    timestamp: string;
  };
  assert.ok(timestamp > '2021');
});

test('a reset can set the clock, and the data fit that time', async () => {
  const now = '2020-02-03T04:05:06Z';
  await control(sandbox.url, 'reset', { now });
  const query = '{ getTransactions(limit: 1) { results { timestamp } } }';
  const { data } = await ask(sandbox.url, query, await signIn(sandbox.url));
  assert.ok(data);
  const { results } = data.getTransactions as { results: { timestamp: string }[] };
  const newest = results[0]?.timestamp ?? '';
  assert.ok(newest > '2020-01' && newest < now, newest);
});

const mistakes: [string, unknown, RegExp][] = [
  ['quotes', { isin: 'US0378331005', value: 1 }, /"currency"/],
  ['quotes', { isin: 'US0378331005', currency: 'USD', value: '1' }, /"value"/],
  ['answers', { kind: 'network' }, /"operation"/],
  ['answers', { operation: 'me', kind: 'network', times: 0 }, /"times"/],
  ['answers', { operation: 'me', kind: 'slow' }, /"kind"/],
  ['answers', { operation: 'me', kind: 'delay' }, /"ms"/],
  ['answers', { operation: 'me', kind: 'silence', done: 1 }, /"done"/],
  ['sessions/end', { email: 'nobody@example.com' }, /"email"/],
  ['flags', { enabled: true }, /"name"/],
  ['flags', { name: 'a' }, /"enabled"/],
  ['clock', { now: 'soon' }, /"now"/],
  ['clock', {}, /"now"/],
  ['clock', [], /JSON object/],
  ['reset', { now: 'soon' }, /"now"/],
];

for (const [name, input, sentence] of mistakes) {
  test(`${name} refuses ${JSON.stringify(input)}`, async () => {
    const response = await control(sandbox.url, name, input);
    assert.equal(response.status, 400);
    const { message } = (await response.json()) as { message: string };
    assert.match(message, sentence);
  });
}
