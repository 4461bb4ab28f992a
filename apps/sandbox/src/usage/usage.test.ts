import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { control } from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

const send = (body: unknown) =>
  fetch(`${sandbox.url}/events/batch`, { method: 'POST', body: JSON.stringify(body) });
const readPage = async () => (await fetch(`${sandbox.url}/sandbox/events`)).text();

test('a page shows everything that the services got, until a reset', async () => {
  const event = {
    type: 'track',
    event: 'post_viewed',
    properties: { code: '<b>c1</b>' },
    userId: '7',
  };
  assert.equal((await send({ batch: [event] })).status, 200);
  await fetch(`${sandbox.url}/click/summer%20news`, { method: 'POST' });
  const page = await readPage();
  assert.match(page, /post_viewed.*user 7.*code: &lt;b>c1/s);
  assert.match(page, /link: summer news/);
  assert.equal((await send({ batch: 'all' })).status, 400);
  await control(sandbox.url, 'reset');
  assert.match(await readPage(), /Nothing yet/);
});
