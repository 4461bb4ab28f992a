import assert from 'node:assert/strict';
import { once } from 'node:events';
import { type IncomingMessage, request } from 'node:http';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';

const foreign = 'https://example.org';
const sandbox = await startSandbox();
after(() => sandbox.close());

const calls: [string, string, Record<string, string>, number][] = [
  ['POST', '/', {}, 200],
  ['POST', '/', { origin: sandbox.url }, 200],
  ['POST', '/', { origin: foreign }, 403],
  ['POST', '/', { origin: 'null' }, 403],
  ['OPTIONS', '/', { origin: foreign }, 403],
  ['GET', '/graphql', { origin: foreign }, 200],
  ['GET', '/graphql', { host: 'example.org' }, 403],
  ['POST', '/', { host: 'example.org', origin: 'http://example.org' }, 403],
  ['GET', '/sandbox/outbox', { origin: sandbox.url }, 200],
  ['GET', '/sandbox/outbox', { origin: foreign }, 403],
];

for (const [method, path, headers, status] of calls) {
  test(`${method} ${path} with ${JSON.stringify(headers)} gives ${status}`, async () => {
    const response = await call(sandbox.url + path, method, headers);
    assert.equal(response.statusCode, status);
    assert.equal(response.headers['access-control-allow-origin'], undefined);
    assert.equal(response.headers['content-security-policy'], "frame-ancestors 'self'");
  });
}

const outside = await startSandbox({ openedHost: '0.0.0.0' });
after(() => outside.close());
const [address] = outside.opened;

const visits: [string, string, Record<string, string>, number][] = [
  ['POST', '/', {}, 200],
  ['POST', '/', { origin: address ?? '' }, 200],
  ['POST', '/', { origin: foreign }, 403],
  ['POST', '/', { host: 'example.org' }, 403],
  ['POST', '/', { host: 'localhost' }, 403],
  ['GET', '/sandbox/mail', {}, 403],
  ['GET', '/support/messenger', {}, 403],
  ['POST', '/sandbox/reset', {}, 403],
];

test('other devices in the network only get the application, and only if the sandbox allows it', {
  skip: !address && 'There is no network.',
}, async () => {
  assert.ok(address);
  for (const [method, path, headers, status] of visits) {
    assert.equal((await call(address + path, method, headers)).statusCode, status, path);
  }
  assert.equal((await call(`${outside.url}/sandbox/mail`, 'GET', {})).statusCode, 200);
  const closed = address.replace(/\d+$/, new URL(sandbox.url).port);
  await assert.rejects(call(closed, 'GET', {}), /ECONNREFUSED/);
});

async function call(url: string, method: string, headers: Record<string, string>) {
  const sent = request(url, {
    method,
    headers: { 'content-type': 'application/json', ...headers },
  });
  sent.end(method === 'POST' ? '{"query":"{ __typename }"}' : undefined);
  const [response] = (await once(sent, 'response')) as [IncomingMessage];
  response.resume();
  return response;
}
