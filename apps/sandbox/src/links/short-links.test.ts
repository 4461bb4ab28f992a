/*
 * Checks over HTTP that short links can be created without signing in, that they lead back to the
 * full address, and that other addresses are refused. Both tests use the same sandbox.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask, statusOf } from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

const askForShort = (url: string) =>
  ask(sandbox.url, 'mutation ($url: String!) { link: createShortLink(url: $url) { url } }', '', {
    variables: { url },
  });

const shorten = async (url: string) => {
  const { data } = await askForShort(url);
  return (data?.link as { url: string } | undefined)?.url;
};

test('a short link leads to its address, in browsers and in the application', async () => {
  const url = `${sandbox.url}/dashboard/abc?lang=en&utm_medium=dashboard`;
  const short = await shorten(url);
  assert.ok(short && short.length < url.length);
  // Asking again for the same address must give the same link, not a second code.
  assert.equal(await shorten(url), short);

  const response = await fetch(short, { redirect: 'manual' });
  assert.deepEqual([response.status, response.headers.get('location')], [302, url]);
  const decode = 'mutation ($url: String!) { link: decodeReferralLink(url: $url) { url } }';
  // An unknown code and a text that is no address both give null. The whole answer is compared, so
  // an error beside the data would fail the test.
  for (const [address, link] of [
    [short, { url }],
    [`${short}x`, null],
    ['no address', null],
  ]) {
    const answer = await ask(sandbox.url, decode, '', { variables: { url: address } });
    assert.deepEqual(answer, { data: { link } });
  }
  assert.equal((await fetch(`${short}x`)).status, 404);
});

test('only addresses of the application get short links', async () => {
  // Another host, another protocol and a text that can't be parsed: each breaks a different
  // condition.
  for (const url of ['https://elsewhere.example/dashboard/abc', 'javascript:alert(1)', 'abc']) {
    assert.equal(statusOf(await askForShort(url)), 400, url);
  }
});
