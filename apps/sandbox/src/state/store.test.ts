import assert from 'node:assert/strict';
import {
  appendFileSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, mock, test } from 'node:test';
import { createClock } from '../clock.ts';
import { createMarket } from '../market/market.ts';
import { createSeed } from '../seed/seed.ts';
import { startSandbox } from '../server.ts';
import { ask, signIn } from '../testing/ask.ts';
import { readSaved } from './migrations.ts';
import { STATE_VERSION, type State } from './state.ts';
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
    await signIn(sandbox.url);
    await sandbox.close();
  }
  assert.equal(readdirSync(folder).length, 2);
  assert.match(String(warn.mock.calls[0]?.arguments[0]), /changed by another process/);
});

const clock = createClock();
const seed = () => createSeed(clock.now(), createMarket());

test('what can not be saved fails and is undone, and works again as soon as it can', () => {
  const blocked = join(folder, 'data');
  writeFileSync(blocked, 'a file where the folder should be');
  const store = openStore({ clock, folder: blocked, seed });
  const open = () => store.change(({ sessions }) => sessions.push({ ...session, account: '1' }));
  assert.throws(open, /^Error: Saving failed/);
  assert.equal(store.state.sessions.length, 0);

  rmSync(blocked);
  open();
  assert.equal(openStore({ clock, folder: blocked, seed }).state.sessions.length, 1);
});

const session = { account: '1', created: '', tokenHash: '', used: '' };

test('changes are written as what they are, and come back in every list', () => {
  const store = openStore({ clock, folder, seed });
  const path = join(folder, 'state.json');
  const edits: ((state: State) => unknown)[] = [
    ({ sessions }) => sessions.push(session),
    ({ accounts: [first] }) => Object.assign(first ?? {}, { first_name: 'Zoë 🦉\n"' }),
    (state) => {
      state.sessions = [];
      state.accounts.reverse();
    },
    ({ portfolios: [first] }) => Object.assign(first ?? {}, { name: '' }),
    (state) => Object.assign(state, { portfolios: state.portfolios.slice(1) }),
    () => {},
  ];
  let size = 0;
  for (const edit of edits) {
    store.change(edit);
    assert.deepEqual(openStore({ clock, folder, seed }).state, store.state);
    size ||= statSync(path).size;
  }
  assert.ok(statSync(path).size < 1.2 * size);

  // Cut off in the middle, the last line never was a change.
  appendFileSync(path, '{"sessions":[0,2');
  assert.deepEqual(openStore({ clock, folder, seed }).state, store.state);
});

test('an older file is lifted step by step', () => {
  const lists = { accounts: [], mails: [], portfolios: [], sessions: [] };
  const steps = {
    [STATE_VERSION - 2]: (saved: object) => ({ ...saved, version: 0, mails: ['moved'] }),
    [STATE_VERSION - 1]: (saved: object) => ({ ...saved, version: 0, sessions: ['added'] }),
  };
  const saved = readSaved(JSON.stringify({ ...lists, version: STATE_VERSION - 2 }), seed, steps);
  assert.ok(typeof saved === 'object');
  assert.deepEqual(
    [saved.version, saved.mails, saved.sessions],
    [STATE_VERSION, ['moved'], ['added']],
  );
});

test('a list that the saved data lack begins as in a new sandbox, without those who left', () => {
  const { accounts, ...others } = seed();
  const notes = ['1', '2'].map((owner) => ({ owner, text: 'New here' }));
  const saved = JSON.stringify({ ...others, accounts: accounts.slice(1) });
  const state = readSaved(saved, () => ({ ...seed(), notes }));
  assert.ok(typeof state === 'object' && 'notes' in state);
  assert.deepEqual(state.notes, notes.slice(1));
  assert.equal(state.accounts.length, accounts.length - 1);
});
