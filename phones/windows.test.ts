import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { startSandbox } from '../apps/sandbox/src/server.ts';
import { findBundle } from './bundles.ts';
import type { Screen } from './device/screen.ts';
import { createStorage, type Phone, startPhone } from './phone/index.ts';
import { SPLIT_SCREENS, TABLET_SCREENS, USUAL_SCREENS } from './phone/screens.ts';
import { publishing } from './walk/publishing.ts';
import { search } from './walk/search.ts';
import { signIn } from './walk/sign-in.ts';
import { transactionForm } from './walk/transaction-form.ts';

/* Android changes the window of a running application. */

const storage = createStorage();
let sandbox: Awaited<ReturnType<typeof startSandbox>>;

const run = async (screen: Screen, use: (phone: Phone) => Promise<unknown>) => {
  const bundle = findBundle('plain', 'android');
  const sandboxUrl = sandbox.url;
  const phone = await startPhone({ platform: 'android', screen, bundle, sandboxUrl, storage });
  try {
    await use(phone);
  } finally {
    phone.stop();
  }
};

before(async () => {
  sandbox = await startSandbox();
  await run(USUAL_SCREENS.android, signIn);
});
after(() => sandbox.close());

for (const [half, window] of Object.entries(SPLIT_SCREENS)) {
  for (const step of [transactionForm, search, publishing]) {
    test(`in the ${half} half of the screen, a member ${step.title}`, () =>
      run(USUAL_SCREENS.android, async (phone) => {
        await phone.read('Apple');
        phone.resize(window);
        await step.run(phone);
      }));
  }
}

test('the whole calendar stays in sight when a tablet is turned', () =>
  run(TABLET_SCREENS.upright, async (phone) => {
    await phone.press('PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA');
    await phone.press('DATE_PICKER_FIELD');
    await phone.reach('COMMON_BUTTONS_BOTTOM_SHEET_CLOSE');
    // A sheet that is still moving goes to its new place in another way.
    await phone.pause(1500);
    phone.resize(TABLET_SCREENS.turned);
    let end = Number.POSITIVE_INFINITY;
    for (let looks = 0; end > TABLET_SCREENS.turned.height && looks < 50; looks += 1) {
      await phone.pause(100);
      const { tag } = await phone.see('bottomSheet');
      const { pageY, height } = phone.display.measure(tag) ?? { pageY: end, height: 0 };
      end = pageY + height;
    }
    assert.ok(end <= TABLET_SCREENS.turned.height, `It ends at ${end}.`);
  }));
