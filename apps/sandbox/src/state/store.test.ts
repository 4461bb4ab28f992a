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
import { readSaved, STATE_VERSION } from '../seed/migrations.ts';
import { createSeed } from '../seed/seed.ts';
import { type Sandbox, startSandbox } from '../server.ts';
import { ask, control, signIn } from '../testing/ask.ts';
import { stateFile } from './file.ts';
import type { State } from './state.ts';
import { openStore } from './store.ts';

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'sandbox-'));
});
afterEach(() => {
  rmSync(folder, { recursive: true });
  mock.restoreAll();
});

/** Closes the sandbox also after a failure, because an open one keeps the test process running. */
async function withSandbox<Result>(use: (sandbox: Sandbox) => Result): Promise<Awaited<Result>> {
  const sandbox = await startSandbox({ dataFolder: folder });
  try {
    return await use(sandbox);
  } finally {
    await sandbox.close();
  }
}

test('a session survives a restart, and its token is not in the file', async () => {
  const token = await withSandbox(({ url }) => signIn(url));
  assert.ok(!readFileSync(join(folder, 'state.json'), 'utf8').includes(token));

  const { data } = await withSandbox(({ url }) => ask(url, '{ me { email } }', token));
  assert.deepEqual(data, { me: { email: 'demo@example.com' } });
});

const unusable: [string, string, RegExp][] = [
  ['a damaged file', '{"version":1,"acc', /is damaged/],
  ['a file without its lists', `{"version":${STATE_VERSION}}`, /is damaged/],
  ['a file of an unknown old version', '{"version":-1}', /too old/],
];

for (const [name, content, reason] of unusable) {
  test(`${name} is renamed and reported`, async () => {
    const warn = mock.method(console, 'warn', () => {});
    writeFileSync(join(folder, 'state.json'), content);
    await withSandbox(() => {});

    assert.deepEqual(readCopies(), [content]);
    assert.match(String(warn.mock.calls[0]?.arguments[0]), reason);
  });
}

test('only one sandbox can use a folder, and data of a newer version aren’t changed', async () => {
  const path = join(folder, 'state.json');
  const saved = await withSandbox(async ({ url }) => {
    await signIn(url);
    const content = readFileSync(path, 'utf8');
    await assert.rejects(startSandbox({ dataFolder: folder }), /is in use by another Korvane/);
    return content;
  });
  assert.equal(readFileSync(path, 'utf8'), saved);

  const newer = `{"version":${STATE_VERSION + 1}}`;
  writeFileSync(path, newer);
  await assert.rejects(startSandbox({ dataFolder: folder }), /comes from a newer version/);
  assert.equal(readFileSync(path, 'utf8'), newer);
  rmSync(path);
  await withSandbox(() => {});
});

test('data of an older version are kept as a copy beside the converted ones', () => {
  mock.method(console, 'warn', () => {});
  const lists = { accounts: [], mails: [], portfolios: [], sessions: [] };
  // In version 3, a change was stored as a change of the list's text: the start, the length of the
  // removed part, and the added text.
  const changes = [
    `"sessions":[1,0,${JSON.stringify(JSON.stringify(session))}]`,
    '"mails":[0,0,""]',
  ];
  const old = [JSON.stringify({ ...lists, version: 2 }), ...changes.map((one) => `{${one}}`), ''];
  writeFileSync(join(folder, 'state.json'), old.join('\n'));
  const store = open();
  assert.deepEqual(store.state.sessions, [session]);
  store.change(() => {});
  store.change(() => {});
  assert.deepEqual(readCopies(), [old.join('\n')]);
  assert.deepEqual(open().state, store.state);
});

test('a file that another process has replaced isn’t overwritten', () => {
  const warn = mock.method(console, 'warn', () => {});
  const store = open();
  store.change(() => {});
  writeFileSync(join(folder, 'state.json'), 'brought');
  store.change(() => {});
  assert.deepEqual(readCopies(), ['brought']);
  assert.match(String(warn.mock.calls[0]?.arguments[0]), /changed by another process/);
});

function readCopies() {
  return readdirSync(folder)
    .filter((file) => /^state\..*Z\.json$/.test(file))
    .map((file) => readFileSync(join(folder, file), 'utf8'));
}

const clock = createClock();
const seed = () => createSeed(clock.now(), createMarket());
const open = (within = folder) =>
  openStore(
    seed,
    stateFile(join(within, 'state.json'), clock, (text) => readSaved(text, seed)),
  );

test('a change that can’t be stored fails and is undone, and works again later', () => {
  const blocked = join(folder, 'data');
  writeFileSync(blocked, 'a file where the folder should be');
  const store = open(blocked);
  const signIn = () => store.change(({ sessions }) => sessions.push({ ...session, account: '1' }));
  assert.throws(signIn, /^Error: Saving failed/);
  assert.equal(store.state.sessions.length, 0);

  rmSync(blocked);
  signIn();
  assert.equal(open(blocked).state.sessions.length, 1);
});

const session = { account: '1', created: '', tokenHash: '', used: '' };

test('signed-in members can read while nothing can be stored', async () => {
  const warn = mock.method(console, 'warn', () => {});
  const now = new Date(Date.now() + 2 * 3_600_000);
  await withSandbox(async ({ url }) => {
    const token = await signIn(url);
    await control(url, 'clock', { now });
    rmSync(folder, { recursive: true });
    writeFileSync(folder, 'a file where the folder should be');

    const { data } = await ask(url, '{ me { email } }', token);
    assert.deepEqual(data, { me: { email: 'demo@example.com' } });
    // On some days, a dividend is also due in these two hours and can't be stored either.
    assert.ok(warn.mock.callCount() > 0);

    // It is stored with the next change.
    rmSync(folder);
    await signIn(url);
  });
  assert.ok(open().state.sessions.some(({ used }) => used === now.toISOString()));
});

test('changes are stored as differences and restored in every list', () => {
  const store = open();
  const path = join(folder, 'state.json');
  const edits: ((state: State) => unknown)[] = [
    ({ sessions }) => sessions.push(session),
    ({ accounts: [first] }) => Object.assign(first ?? {}, { first_name: 'Zoë 🦉\n"' }),
    (state) => {
      state.sessions = [];
      state.accounts.reverse();
    },
    ({ portfolios: [first] }) => Object.assign(first ?? {}, { name: '' }),
    ({ portfolios: [first] }) => {
      const [one, two, ...others] = first?.transactions ?? [];
      const added = { ...one, id: 1 } as (typeof others)[number];
      Object.assign(first ?? {}, { transactions: [...others, { ...two, units: '7' }, added] });
    },
    ({ accounts: [first, , third] }) => {
      Object.assign(first ?? {}, { links: { RESET: { email: 'a' } }, tags: ['b', 'a', 'b'] });
      Object.assign(third ?? {}, { language: 'fr' });
    },
    ({ accounts: [first], posts }) => {
      Object.assign(first ?? {}, { links: { VERIFY: { email: 'a' } }, tags: ['a', 'b'] });
      posts.splice(3, 2);
      posts.at(-1)?.symbols.push('BTC');
      posts.unshift(...posts.splice(5, 1));
    },
    (state) => Object.assign(state, { portfolios: state.portfolios.slice(1) }),
    () => {},
  ];
  let size = 0;
  for (const edit of edits) {
    store.change(edit);
    assert.deepEqual(open().state, store.state);
    size ||= statSync(path).size;
  }
  assert.ok(statSync(path).size < 1.2 * size);

  // An incomplete last line isn't a change.
  appendFileSync(path, '{"sessions":[0,2');
  assert.deepEqual(open().state, store.state);
});

test('an older file is converted step by step', () => {
  const lists = { accounts: [], mails: [], portfolios: [], sessions: [] };
  const steps = {
    [STATE_VERSION - 2]: (saved: object) => ({ ...saved, version: 0, mails: ['moved'] }),
    [STATE_VERSION - 1]: (saved: object) => ({ ...saved, version: 0, sessions: ['added'] }),
  };
  const saved = readSaved(JSON.stringify({ ...lists, version: STATE_VERSION - 2 }), seed, steps);
  assert.ok(typeof saved === 'object' && saved.isOlder);
  assert.deepEqual(
    [saved.state.version, saved.state.mails, saved.state.sessions],
    [STATE_VERSION, ['moved'], ['added']],
  );
});

test('a list that the stored data lack is taken from the seed, without deleted accounts', () => {
  const { accounts, ...others } = seed();
  const notes = ['1', '2'].map((owner) => ({ owner, text: 'New here' }));
  const saved = JSON.stringify({ ...others, accounts: accounts.slice(1) });
  const reading = readSaved(saved, () => ({ ...seed(), notes }));
  assert.ok(typeof reading === 'object' && 'notes' in reading.state);
  const { state } = reading;
  assert.deepEqual(state.notes, notes.slice(1));
  assert.equal(state.accounts.length, accounts.length - 1);
});
