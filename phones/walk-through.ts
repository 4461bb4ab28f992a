import assert from 'node:assert/strict';
import { test } from 'node:test';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { control } from '../apps/sandbox/src/testing/ask.ts';
import { findBundle } from './bundles.ts';
import type { Platform } from './device/host.ts';
import type { Screen } from './device/screen.ts';
import { createStorage, type Phone, startPhone } from './phone/index.ts';
import { STEPS } from './walk/index.ts';
import { signIn } from './walk/sign-in.ts';
import { checkUnsavedInput } from './walk/unsaved-input.ts';

/** Where the application stores the code of an invitation until the user signs up. */
const REFERRAL_COOKIE_NAME = 'auth.referral_code';

/** Until a report of the application has been sent. */
const REPORT_MS = 50;

/** The last version without a photo picker of the system. */
const ANDROID_12 = 32;

/** Runs all steps on one platform. Each step is a test. */
export const walkThrough = async (platform: Platform, screen: Screen) => {
  const bundle = findBundle('plain', platform);
  const sandbox = await startSandbox();
  // By default, the review is that of 2023, of which a sandbox started in 2029 has no transactions.
  const year = new Date().getFullYear() - 1;
  const payload = { startDate: `${year}-01-01`, endDate: `${year}-12-31` };
  await control(sandbox.url, 'flags', { name: 'rewind_yearly_range', enabled: true, payload });
  const storage = createStorage();
  let phone: Phone | undefined;
  let isSignedIn = false;
  const start = async (androidVersion?: number) => {
    phone?.stop();
    const sandboxUrl = sandbox.url;
    phone = await startPhone({ platform, androidVersion, screen, bundle, sandboxUrl, storage });
    return phone;
  };

  await test(`${platform}: a new user signs in`, async () => {
    await signIn(await start());
    isSignedIn = true;
  });
  const steps = [
    { title: 'a signed-in member sees the portfolio', run: async () => openAgain(await start()) },
    ...STEPS,
  ];
  for (const { title, run } of steps) {
    await test(`${platform}: ${title}`, async () => {
      if (!phone || !isSignedIn) throw new Error('The sign-in has failed.');
      try {
        await run(phone);
        // Fails if something still lies over the portfolio.
        await phone.reach('PORTFOLIO_SHARE_SETTINGS_BUTTON');
        // The application sends its reports now, so that their errors belong to this step.
        phone.leaveAndReturn();
        await phone.pause(REPORT_MS);
      } catch (error) {
        // Shows the portfolio again, on which the next step begins.
        await start();
        throw error;
      }
    });
  }

  if (platform === 'android') {
    await test('a link opens the application after the user has left it with the back button', async () => {
      for (const name of ['amelie.roux', 'jonas.keller']) {
        await phone?.leaveAndFollow(`com.korvane.app://web-link/u/${name}`);
        await phone?.read(`@${name}`);
        await phone?.read('Activities');
      }
    });
    await test('on older versions of Android, the application shows the photos, and a GIF stays animated', async () => {
      phone = await start(ANDROID_12);
      await phone.press('FEED');
      await phone.press('CREATE_NEW_POST');
      await phone.press('POST_CREATION_IMAGE_GALLERY');
      await phone.press('CAMERA_ROLL_ALBUMS');
      await phone.pressText('Holidays');
      await phone.press('CAMERA_ROLL_PHOTO');
      await phone.see('ACTIVITY_ATTACHMENT');
    });
  }

  await test(`${platform}: what was typed is still there after the system has ended the application`, () =>
    checkUnsavedInput(start));

  await test(`${platform}: after a new installation, no member is signed in`, async () => {
    const { secrets } = storage;
    // Only iOS keeps the entries of its key store.
    Object.assign(storage, createStorage(), platform === 'ios' && { secrets });
    phone = await start();
    await phone.see('EXPLANATORY_BUTTON');
  });
  if (platform === 'android') {
    await test('the invitation that has led to the installation is stored, and only once', async () => {
      await phone?.pause();
      assert.equal(storage.settings.get(REFERRAL_COOKIE_NAME), 'friend');
      storage.settings.delete(REFERRAL_COOKIE_NAME);
      phone = await start();
      await phone.see('EXPLANATORY_BUTTON');
      await phone.pause();
      assert.equal(storage.settings.has(REFERRAL_COOKIE_NAME), false);
    });
  }

  // Otherwise the test runner waits for open connections and timers.
  phone?.stop();
  await sandbox.close();
};

const openAgain = (phone: Phone) => phone.read('Apple');
