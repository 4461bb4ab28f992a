import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, signIn, statusOf } from '../testing/ask.ts';

const { close, url } = await startSandbox();
after(close);

const CREATE = `mutation ($name: String!) {
  one: createDashboard(payload: { name: $name }) { uuid }
  two: createDashboard(payload: { name: $name }) { uuid }
}`;

test('requests with the same key are executed once for each member', async () => {
  const [token, other] = [await signIn(url), await signIn(url, 'friend@example.com')];
  const create = (key: string, author = token, name = 'Second') =>
    ask(url, CREATE, author, { headers: { 'idempotency-key': key }, variables: { name } });

  // A refused request can be corrected and sent again.
  assert.equal(statusOf(await create('a', token, '')), 400);
  const [first, again] = await Promise.all([create('a'), create('a')]);
  assert.deepEqual(again, first);
  assert.deepEqual(await create('a', await signIn(url)), first);

  const others = await Promise.all([create('b'), create('a', other)]);
  const portfolios = [first, ...others].flatMap(({ data }) => Object.values(data ?? {}));
  assert.equal(new Set(portfolios.map((portfolio) => JSON.stringify(portfolio))).size, 6);
});
