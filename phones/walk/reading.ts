import assert from 'node:assert/strict';
import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

export const reading: Step = {
  title: 'a screen reader reads each value after its name, and only an open sheet',
  async run(phone) {
    await phone.read('Apple');
    const texts = phone.readAloud();
    const place = texts.findIndex((text) => text.startsWith('Apple'));
    assert.match(texts.slice(place, place + 2).join(' '), /^Apple.* €[\d,.]+$/);

    await phone.press('PROFILE');
    await phone.press('PROFILE_SCREEN_APP_SETTINGS_BUTTON');
    await phone.press('SETTINGS_SCREEN_ACCOUNT_SETTINGS_BUTTON');
    await phone.press('PERSONAL_INFORMATION_SCREEN_LANGUAGE_FIELD');
    await phone.pause();
    const languages = ['German', 'English', 'French', 'Italian'];
    const names = phone.readAloud().map((text) => text.replace(/^\P{L}+/u, ''));
    assert.deepEqual(names, ['Language', 'Close', ...languages]);
    await phone.press('COMMON_BUTTONS_BOTTOM_SHEET_CLOSE');
    await phone.pause();
    assert.ok(phone.readAloud().includes('Delete account'));
    for (let screens = 0; screens < 2; screens += 1) await phone.press(BACK);
    await phone.press('PORTFOLIO');
  },
};
