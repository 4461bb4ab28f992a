/*
 * Saves a state of version 1 in a temporary folder, starts a sandbox on that folder, and queries
 * it with a token from back then. The one test covers the whole way from the old file to the
 * answers of the API. The folder is deleted after the test has closed its sandbox.
 */
import assert from 'node:assert/strict';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, test } from 'node:test';
import { startSandbox } from '../server.ts';
import { ask } from '../testing/ask.ts';
import { hashSecret } from './secrets.ts';

const dataFolder = mkdtempSync(join(tmpdir(), 'sandbox-'));
after(() => rmSync(dataFolder, { recursive: true }));

test('sessions and data of the first version still work', async (context) => {
  const created = new Date().toISOString();
  const account = {
    id: '7',
    country: 'AT',
    created,
    currency: 'EUR',
    email: 'ada@example.com',
    first_name: 'Ada',
    landing: 'DASHBOARD',
    language: 'de',
    last_name: 'Berg',
    multi_accounts: false,
    onboarding: 'COMPLETED',
    password: 'salt:key',
    settings: { return_active: 'relative' },
    tags: ['news'],
    tax_rate: null,
    taxes_enabled: false,
    username: 'ada.berg',
  };
  // The state holds only the hash of a token; the request below sends the plain "kept". The
  // session has no time of last use, as in version 1.
  const sessions = [{ account: '7', created, tokenHash: hashSecret('kept') }];
  const saved = { version: 1, accounts: [account], mails: [], portfolios: [], sessions };
  writeFileSync(join(dataFolder, 'state.json'), JSON.stringify(saved));

  const sandbox = await startSandbox({ dataFolder });
  context.after(() => sandbox.close());
  const { data } = await ask(
    sandbox.url,
    `{
      getFeedSettings { languages }
      getMyProfile { username }
      getOnboarding { status }
      me { name settings }
    }`,
    'kept',
  );
  // The old account has no feed settings, so the feed's languages come from its `language`. The
  // flat `username` and `onboarding` are now read from the profile and from a status.
  assert.deepEqual(data, {
    getFeedSettings: { languages: ['de'] },
    getMyProfile: { username: 'ada.berg' },
    getOnboarding: { status: 'COMPLETED' },
    me: { name: 'Ada Berg', settings: { return_active: 'relative' } },
  });
});
