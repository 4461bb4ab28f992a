import assert from 'node:assert/strict';
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, mock, test } from 'node:test';
import { createClock } from '../clock.ts';
import { createMarket } from '../market/market.ts';
import { createSeed } from '../seed/seed.ts';
import { startSandbox } from '../server.ts';
import { ask, signIn } from '../testing/ask.ts';
import { readSaved } from './migrations.ts';
import { STATE_VERSION } from './state.ts';
import { openStore } from './store.ts';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'sandbox-'));
});
afterEach(() => {
  rmSync(folder, { recursive: true });
  mock.restoreAll();
});

test('a session survives a restart, and its token is not in the file', async () => {
  const first = await startSandbox({ dataFolder: folder });
  const token = await signIn(first.url);
  await first.close();
  assert.ok(!readFileSync(join(folder, 'state.json'), 'utf8').includes(token));

  const second = await startSandbox({ dataFolder: folder });
  const { data } = await ask(second.url, '{ me { email } }', token);
  await second.close();
  assert.deepEqual(data, { me: { email: 'demo@example.com' } });
});

const unusable: [string, string, RegExp][] = [
  ['a damaged file', '{"version":1,"acc', /is damaged/],
  ['a file without its lists', `{"version":${STATE_VERSION}}`, /is damaged/],
  ['a file from a newer version', `{"version":${STATE_VERSION + 1}}`, /newer version/],
  ['a file that no step leads from', '{"version":-1}', /too old/],
];

for (const [name, content, reason] of unusable) {
  test(`${name} is set aside and told`, async () => {
    const warn = mock.method(console, 'warn', () => {});
    writeFileSync(join(folder, 'state.json'), content);
    await (await startSandbox({ dataFolder: folder })).close();

    const kept = readdirSync(folder).filter((file) => /^state\..*Z\.json$/.test(file));
    assert.deepEqual(
      kept.map((file) => readFileSync(join(folder, file), 'utf8')),
      [content],
    );
    assert.match(String(warn.mock.calls[0]?.arguments[0]), reason);
  });
}

test('two sandboxes with one folder lose nothing in silence', async () => {
  const warn = mock.method(console, 'warn', () => {});
  const both = [
    await startSandbox({ dataFolder: folder }),
    await startSandbox({ dataFolder: folder }),
  ];
  for (const sandbox of both) {
    await sandbox.close();
  }
  assert.equal(readdirSync(folder).length, 2);
  assert.match(String(warn.mock.calls[0]?.arguments[0]), /changed by another process/);
});

test('a failed save is told, and made up for with the next change', () => {
  const error = mock.method(console, 'error', () => {});
  const blocked = join(folder, 'data');
  writeFileSync(blocked, 'a file where the folder should be');
  const clock = createClock();
  const store = openStore({
    clock,
    folder: blocked,
    seed: () => createSeed(clock.now(), createMarket()),
  });
  store.close();
  assert.match(String(error.mock.calls[0]?.arguments[0]), /^Saving failed/);

  rmSync(blocked);
  store.change(() => {});
  store.close();
  assert.ok(existsSync(join(blocked, 'state.json')));
});

test('an older file is lifted step by step', () => {
  const lists = { accounts: [], mails: [], portfolios: [], sessions: [] };
  const steps = {
    [STATE_VERSION - 2]: (saved: object) => ({ ...saved, version: 0, accounts: ['moved'] }),
    [STATE_VERSION - 1]: (saved: object) => ({ ...saved, version: 0, mails: ['added'] }),
  };
  const saved = readSaved(JSON.stringify({ ...lists, version: STATE_VERSION - 2 }), steps);
  const lifted = { ...lists, accounts: ['moved'], mails: ['added'], version: STATE_VERSION };
  assert.deepEqual(saved, lifted);
});
