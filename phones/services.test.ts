import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { findBundle, listPackages } from './bundles.ts';
import { createStorage, type Phone, startPhone } from './phone/index.ts';
import { chooseSource } from './walk/choose-source.ts';
import { signIn } from './walk/sign-in.ts';

/** The packages of the services, as their JavaScript is imported. */
const PACKAGES = new Set([
  '@datadog/mobile-react-native',
  '@intercom/intercom-react-native',
  'expo-updates',
  'react-native-plaid-link-sdk',
]);

for (const platform of ['android', 'ios'] as const) {
  test(`${platform}: the code of a service is only in the bundle with its settings`, () => {
    const list = (build: 'plain' | 'services') =>
      listPackages(findBundle(build, platform)).intersection(PACKAGES);
    assert.deepEqual(list('plain'), new Set());
    assert.deepEqual(list('services'), PACKAGES);
  });

  test(`${platform}: a member uses the application with all services`, async () => {
    const sandbox = await startSandbox();
    const phone = await startPhone({
      platform,
      bundle: findBundle('services', platform),
      sandboxUrl: sandbox.url,
      storage: createStorage(),
    });
    try {
      await signIn(phone);
      await connectBank(phone);
      await chat(phone);
      checkReports(phone, platform);
      await loadNewerCode(phone);
    } finally {
      phone.stop();
      await sandbox.close();
    }
  });
}

const chat = async (phone: Phone) => {
  await phone.press('PROFILE');
  await phone.press('PROFILE_SCREEN_APP_SETTINGS_BUTTON');
  await phone.press('SETTINGS_SCREEN_HELP_CTA');
  await phone.pause();
  const { userId, languageOverride } = phone.surroundings.chat ?? {};
  assert.match(userId ?? '', /^\d+$/);
  assert.equal(languageOverride, 'en');
  await phone.press('SETTINGS_SCREEN_LOGOUT_BUTTON');
  await phone.see('LOGIN_SCREEN_LOGIN_BUTTON');
  // The session ends after the sign-in screen has been opened.
  for (let looks = 0; phone.surroundings.chat && looks < 100; looks += 1) await phone.pause(100);
  assert.equal(phone.surroundings.chat, undefined);
};

const connectBank = async (phone: Phone) => {
  await chooseSource(phone, 'Robinhood');
  await phone.press('IMPORT_TYPE_PLAID');
  await phone.read('Synchronization in progress');
};

const loadNewerCode = async (phone: Phone) => {
  const countLoads = () =>
    phone.surroundings.serviceCalls.filter(([name]) => name === 'ExpoUpdates.fetchUpdateAsync')
      .length;
  const before = countLoads();
  phone.leaveAndReturn();
  await phone.pause();
  assert.equal(countLoads(), before + 1);
};

/** Reports name screens, controls and servers, but contain no typed text and no whole address. */
const checkReports = ({ surroundings }: Phone, platform: 'android' | 'ios') => {
  const reports = JSON.stringify(surroundings.serviceCalls);
  // On iPhones, the package adds the path itself.
  const path = platform === 'android' ? '/api/v2/rum' : '';
  for (const part of [
    `"customEndpoint":"https://reports.example.com${path}"`,
    '"nativeCrashReportEnabled":true',
    '["DdSdk.setUserInfo",{"id":"1"}]',
    '["DdRum.startView","PI_BROKER_SELECTION"',
    '["DdRum.addAction","TAP","BROKER"',
    '"POST","http://localhost:4000",{"_dd.span_id"',
  ]) {
    assert.ok(reports.includes(part), part);
  }
  // With `firstPartyHosts`, iPhones would report the whole addresses of all requests themselves.
  assert.doesNotMatch(reports, /firstPartyHosts|robinhood|localhost:4000\/|@/i);
};
