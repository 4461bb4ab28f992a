import { globSync } from 'node:fs';
import { test } from 'node:test';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import type { Platform } from './device/host.ts';
import { createStorage, type Phone, startPhone } from './phone/index.ts';
import { STEPS } from './walk/index.ts';
import { signIn } from './walk/sign-in.ts';

/** The last one without a gallery of its own for applications. */
const ANDROID_12 = 32;

/** Takes the application for a walk on one kind of phone; each step is a test. */
export const walkThrough = async (platform: Platform) => {
  const bundles = process.env.PHONE_BUNDLES;
  const [bundle] = globSync(`${bundles}/_expo/static/js/${platform}/*.js`);
  if (!bundle) throw new Error('`npm test -- phones` builds the application before it comes here.');

  const sandbox = await startSandbox();
  const storage = createStorage();
  let phone: Phone | undefined;
  let isSignedIn = false;
  const start = async (androidVersion?: number) => {
    phone?.stop();
    const sandboxUrl = sandbox.url;
    phone = await startPhone({ platform, androidVersion, bundle, sandboxUrl, storage });
    return phone;
  };

  await test(`${platform}: somebody new signs in`, async () => {
    await signIn(await start());
    isSignedIn = true;
  });
  const steps = [
    { title: 'who is signed in finds the portfolio', walk: async () => openAgain(await start()) },
    ...STEPS,
  ];
  for (const { title, walk } of steps) {
    await test(`${platform}: ${title}`, async () => {
      if (!phone || !isSignedIn) throw new Error('Nobody could sign in.');
      try {
        await walk(phone);
        await phone.see('PORTFOLIO_SHARE_SETTINGS_BUTTON');
      } catch (error) {
        // The next step begins where it expects to.
        await start();
        throw error;
      }
    });
  }

  if (platform === 'android') {
    await test('a link opens the application again that the way back has closed', async () => {
      for (const name of ['amelie.roux', 'jonas.keller']) {
        await phone?.leaveAndFollow(`com.korvane.app://web-link/u/${name}`);
        await phone?.read(`@${name}`);
        await phone?.read('Activities');
      }
    });
    await test('an older Android shows its photos in the application, and a GIF goes on moving', async () => {
      phone = await start(ANDROID_12);
      await phone.press('FEED');
      await phone.press('CREATE_NEW_POST');
      await phone.press('POST_CREATION_IMAGE_GALLERY');
      await phone.press('CAMERA_ROLL_PHOTO');
      await phone.see('ACTIVITY_ATTACHMENT');
    });
  }

  await test(`${platform}: who deletes the application and installs it again begins anew`, async () => {
    phone?.stop();
    // A keychain stays.
    const { secrets } = storage;
    phone = await startPhone({
      platform,
      bundle,
      sandboxUrl: sandbox.url,
      storage: { ...createStorage(), secrets },
    });
    await phone.see('EXPLANATORY_BUTTON');
  });

  // The runner waits until nothing is left to happen.
  phone?.stop();
  await sandbox.close();
};

const openAgain = (phone: Phone) => phone.read('Apple');
