/*
 * Checks invitations over HTTP against one running sandbox that both tests share. The first test
 * follows the whole path: a member creates a link, a guest opens it and registers with the code
 * from the redirect, and the member's count rises.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, signIn, statusOf } from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

const CREATE = 'mutation ($url: String!) { link: createReferralLink(url: $url) { url } }';
const REGISTER = 'mutation ($payload: RegisterInput!) { registerUser(payload: $payload) { id } }';

test('a registration with the code of an invitation is counted for the sender', async () => {
  const sender = await signIn(sandbox.url);
  const other = await signIn(sandbox.url, 'friend@example.com');
  const countFor = async (token: string) =>
    (await ask(sandbox.url, '{ getReferral { accepted_invites } }', token)).data?.getReferral;

  const url = `${sandbox.url}/registration?lang=en&utm_source=sharing`;
  const { data } = await ask(sandbox.url, CREATE, sender, { variables: { url } });
  assert.ok(data);
  const short = (data.link as { url: string }).url;
  // The redirect isn't followed, because the code is only in its location header.
  const answer = await fetch(short, { redirect: 'manual' });
  const { searchParams } = new URL(answer.headers.get('location') ?? '');
  assert.equal(searchParams.get('utm_medium'), 'referral');

  const payload = {
    email: 'guest@example.com',
    name: 'guest@example.com',
    password: 'Secret-Words-7',
    referral: searchParams.get('utm_campaign'),
  };
  // Creating and opening the link doesn't count yet; only the registration does.
  assert.deepEqual(await countFor(sender), { accepted_invites: 0 });
  assert.ok((await ask(sandbox.url, REGISTER, '', { variables: { payload } })).data);
  assert.deepEqual(await countFor(sender), { accepted_invites: 1 });
  // The second member shows that the code belongs to one sender and doesn't raise the count of
  // others.
  assert.deepEqual(await countFor(other), { accepted_invites: 0 });
});

test('an invitation only leads to the application', async () => {
  const token = await signIn(sandbox.url);
  // The first address is valid but has another host, the second can't be parsed. They fail at
  // different checks, yet both must give 400.
  for (const url of ['https://elsewhere.example/registration', 'nowhere']) {
    assert.equal(statusOf(await ask(sandbox.url, CREATE, token, { variables: { url } })), 400, url);
  }
});
