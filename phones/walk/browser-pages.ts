import assert from 'node:assert/strict';
import { signOut } from './sign-in.ts';
import type { Step } from './step.ts';

export const browserPages: Step = {
  title:
    'earlier web pages don’t block later ones, and aren’t signed in any more after the sign-out',
  async run(phone) {
    await phone.press('PROFILE');
    await phone.press('PROFILE_SCREEN_APP_SETTINGS_BUTTON');
    await phone.press('SETTINGS_SCREEN_DOCUMENTS_BUTTON');
    await phone.pressText('Privacy Policy');
    await phone.pause();
    assert.match(phone.surroundings.openedLink ?? '', /privacy/);
    for (let screens = 0; screens < 2; screens += 1) {
      await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    }
    await phone.press('PORTFOLIO');

    phone.surroundings.pagesWithCookies.add('https://bank.example');
    await signOut(phone);
    await phone.press('COMMON_BUTTONS_CONTINUE_WITH_FACEBOOK');
    await phone.read('Apple');
    assert.equal(phone.surroundings.pagesWithCookies.size, 0);
  },
};
