import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { control } from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

const post = (path: string, body: unknown, headers = {}) =>
  fetch(sandbox.url + path, { method: 'POST', headers, body: JSON.stringify(body) });
const readPage = async () => (await fetch(`${sandbox.url}/sandbox/events`)).text();

const time = new Date().toISOString();
const EVENT = { type: 'track', event: 'post_viewed', userId: '7', messageId: 'm', timestamp: time };
const withEvent = (fields: object) => ({ writeKey: 'key', batch: [{ ...EVENT, ...fields }] });
const REPORT = { delivery_id: 'd', device_id: 't', event: 'opened', timestamp: 1_700_000_000 };
const BUCKET = { start: time, stop: time, toggles: { pace: { yes: 1, no: 0, variants: {} } } };

test('the simulated services refuse what the real ones don’t understand', async () => {
  const headers = { authorization: 'Basic key' };
  const cases: [path: string, accepted: object, refused: object[]][] = [
    [
      '/events/b',
      withEvent({ context: { device: { token: 't', type: 'ios' } } }),
      [
        { batch: [EVENT] },
        { writeKey: 'key', batch: 'all' },
        withEvent({ userId: undefined }),
        withEvent({ event: undefined }),
        withEvent({ messageId: undefined }),
        withEvent({ context: { device: { token: 't' } } }),
      ],
    ],
    ['/api/v1/push/events', REPORT, [{}, { ...REPORT, event: 'pressed' }]],
    [
      '/proxy/client/metrics',
      { appName: 'app', bucket: BUCKET },
      [{ bucket: BUCKET }, { appName: 'app', bucket: { ...BUCKET, toggles: { pace: true } } }],
    ],
  ];
  for (const [path, accepted, refused] of cases) {
    assert.equal((await post(path, accepted, headers)).status, 200, path);
    for (const body of refused) {
      assert.equal((await post(path, body, headers)).status, 400, JSON.stringify(body));
    }
  }
  assert.equal((await post('/api/v1/push/events', REPORT)).status, 400);
});

test('a page shows everything that the services got, until a reset', async () => {
  const event = { ...EVENT, properties: { code: '<b>c1</b>' } };
  assert.equal((await post('/events/b', { writeKey: 'key', batch: [event] })).status, 200);
  await fetch(`${sandbox.url}/click/summer%20news`, { method: 'POST' });
  const page = await readPage();
  assert.match(page, /post_viewed.*user 7.*code: &lt;b>c1/s);
  assert.match(page, /link: summer news/);
  await control(sandbox.url, 'reset');
  assert.match(await readPage(), /Nothing yet/);
});
