import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { control } from '../testing/ask.ts';

const sandbox = await startSandbox();
after(() => sandbox.close());

async function readFlags() {
  const headers = { authorization: 'key' };
  const answer = await (await fetch(`${sandbox.url}/proxy`, { headers })).json();
  const { toggles } = answer as { toggles: { name: string; variant: { payload?: unknown } }[] };
  return new Map(toggles.map(({ name, variant }) => [name, variant.payload]));
}

test('a feature can be switched off and configured', async () => {
  const name = 'portfolio_ai_analysis_enabled';
  assert.ok((await readFlags()).has(name));
  await control(sandbox.url, 'flags', { name, enabled: false });
  await control(sandbox.url, 'flags', { name: 'pace', enabled: true, payload: { most: 3 } });
  const flags = await readFlags();
  assert.ok(!flags.has(name));
  assert.deepEqual(flags.get('pace'), { type: 'json', value: '{"most":3}' });

  const page = await (await fetch(`${sandbox.url}/sandbox/flags`)).text();
  assert.match(page, /name="portfolio_ai_analysis_enabled">/);
  await control(sandbox.url, 'reset');
  assert.ok((await readFlags()).has(name));
});
