import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, control, signIn, signInQuery, statusOf } from '../testing/ask.ts';
import { hashPassword, passwordMatches } from './passwords.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

const password = 'Invest2026!';
const attempts: [string, Record<string, string>, number | undefined][] = [
  ['the right password', { email: 'demo@example.com', password }, undefined],
  ['an address in capitals', { email: 'Demo@Example.com', password }, undefined],
  ['a wrong password', { email: 'demo@example.com', password: 'invest2026!' }, 400],
  ['an unknown address', { email: 'nobody@example.com', password }, 400],
  ['a password, to an account that has none', { email: 'social@example.com', password }, 400],
];

for (const [name, credentials, status] of attempts) {
  test(`signing in with ${name}`, async () => {
    const answer = await ask(sandbox.url, signInQuery(credentials));
    assert.equal(statusOf(answer), status);
    assert.equal(Boolean(answer.data?.getToken), status === undefined);
  });
}

test('a password that is replaced while it is compared is refused', async () => {
  const account = { password: hashPassword(password) };
  const answer = passwordMatches(password, account);
  account.password = hashPassword('Dividends4ever!');
  assert.equal(await answer, false);
});

test('a token opens only its own account, and logout ends only its own session', async () => {
  const [phone, browser, other] = await Promise.all([
    signIn(sandbox.url),
    signIn(sandbox.url),
    signIn(sandbox.url, 'fresh@example.com'),
  ]);
  const question = '{ me { email } getOnboarding { status } getDashboards { name } }';
  const { data } = await ask(sandbox.url, question, phone);
  assert.deepEqual(data, {
    me: { email: 'demo@example.com' },
    getOnboarding: { status: 'COMPLETED' },
    getDashboards: [{ name: 'Long-term' }, { name: 'Dividends' }],
  });
  assert.deepEqual((await ask(sandbox.url, question, other)).data, {
    me: { email: 'fresh@example.com' },
    getOnboarding: { status: 'PICK_INTERESTS' },
    getDashboards: [{ name: 'Sample portfolio' }],
  });

  await ask(sandbox.url, '{ logout { success } }', phone);
  const statuses = [phone, 'invented', undefined, browser].map(async (token) =>
    statusOf(await ask(sandbox.url, '{ me { id } }', token)),
  );
  assert.deepEqual(await Promise.all(statuses), [401, 401, 401, undefined]);
});

test('a session ends after months without a request, and not before', async () => {
  const start = Date.now();
  const token = await signIn(sandbox.url);
  const visits: [day: number, status: number | undefined][] = [
    [60, undefined],
    [120, undefined],
    [211, 401],
  ];
  for (const [day, status] of visits) {
    await control(sandbox.url, 'clock', { now: new Date(start + day * 86_400_000).toISOString() });
    assert.equal(statusOf(await ask(sandbox.url, '{ me { id } }', token)), status, `Day ${day}`);
  }
});
