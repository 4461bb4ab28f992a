/*
 * Runs the whole sign-in with a provider against one started sandbox: it fetches the page, presses
 * the button of an account, reads the token from the redirect and exchanges it in the socialLogin
 * mutation. All tests share that sandbox and its accounts, so what one sign-in creates is there
 * for the next. The last tests only fetch the page, with one parameter changed, and check the
 * status.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, statusOf } from '../testing/ask.ts';

const sandbox = await startSandbox();
const { url } = sandbox;
after(() => sandbox.close());

/**
 * The ampersand in the state tests the encoding. Unescaped, a&b would be read back as a, and the
 * comparison in choose would fail.
 */
const request = { redirect_uri: `${url}/signed-in`, response_type: 'token', state: 'a&b' };

function pageOf(provider: string, change: Record<string, string> = {}) {
  return `${url}/providers/${provider}?${new URLSearchParams({ ...request, ...change })}`;
}

/** Chooses an account on the page and gives the parameters that the application gets. */
async function choose(provider: string, email: string) {
  const page = await (await fetch(pageOf(provider))).text();
  const button = page.match(new RegExp(`formaction="([^"]*${encodeURIComponent(email)})"`))?.[1];
  assert.ok(button, `There is no button for ${email}.`);
  // The attribute is escaped for HTML, so its ampersands are restored before it is resolved
  // against the page's address.
  const address = new URL(button.replaceAll('&amp;', '&'), pageOf(provider));
  // The redirect isn't followed, because the token is read from its location header.
  const response = await fetch(address, { method: 'POST', redirect: 'manual' });
  const location = new URL(response.headers.get('location') ?? '');
  assert.equal(location.href.split('#')[0], request.redirect_uri);
  const answer = new URLSearchParams(location.hash.slice(1));
  assert.equal(answer.get('state'), request.state);
  return answer.get('access_token') ?? '';
}

function signIn(provider: string, access_token: string) {
  const query = `mutation ($payload: SocialLoginInput!, $provider: String!) {
    socialLogin(payload: $payload, provider: $provider) { key is_new_user }
  }`;
  return ask(url, query, undefined, { variables: { payload: { access_token }, provider } });
}

/**
 * The order matters. The newcomer is new in the first apple row, known in the second with still
 * one connection, and has two after google.
 */
const people: [provider: string, email: string, isNew: boolean, connections: number][] = [
  ['google', 'social@example.com', false, 1],
  ['facebook', 'demo@example.com', false, 1],
  ['apple', 'newcomer@example.com', true, 1],
  ['apple', 'newcomer@example.com', false, 1],
  ['google', 'newcomer@example.com', false, 2],
];

test('signing in with a provider opens the existing account with the same address', async () => {
  for (const [provider, email, isNew, count] of people) {
    const { data } = await signIn(provider, await choose(provider, email));
    assert.ok(data);
    const { is_new_user, key } = data.socialLogin as { is_new_user: boolean; key: string };
    assert.equal(is_new_user, isNew);
    const { data: own } = await ask(url, '{ me { email } getSocialConnections { count } }', key);
    assert.deepEqual(own, { getSocialConnections: { count }, me: { email } });
  }
});

test('an invalid token, or one of another provider, is refused', async () => {
  // The token is valid for google, so the first refusal below is due to the provider alone.
  const token = await choose('google', 'demo@example.com');
  assert.equal(statusOf(await signIn('facebook', token)), 400);
  assert.equal(statusOf(await signIn('google', 'invented')), 400);
});

const requests: [string, Record<string, string>, number][] = [
  ['back to a phone', { redirect_uri: 'com.korvane.app://signed-in' }, 200],
  ['to another site', { redirect_uri: 'https://example.org/' }, 400],
  ['to a script', { redirect_uri: 'javascript:alert(1)' }, 400],
  ['without a state', { state: '' }, 400],
];

for (const [name, change, status] of requests) {
  test(`a sign-in that leads ${name} gives ${status}`, async () => {
    assert.equal((await fetch(pageOf('google', change))).status, status);
  });
}
