import assert from 'node:assert/strict';
import { choosePhoto } from './choose-photo.ts';
import type { Step } from './step.ts';

export const publishing: Step = {
  title: 'publishes a post with a photo, although the editor’s page was ended meanwhile',
  async run(phone) {
    // Without the time, the user could open a post of an earlier run.
    const text = `My post from a phone at ${new Date().toLocaleTimeString('en-GB')}`;
    await phone.press('FEED');
    await phone.press('CREATE_NEW_POST');
    // Unless the screen is low, a menu slides in. A touch on the text closes it.
    if (phone.display.layout.screen.height > 700) {
      await phone.reach('POST_CREATION_INVESTMENT');
      // The menu doesn't cover the header.
      await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
      await phone.press('CREATE_NEW_POST');
      await phone.reach('POST_CREATION_INVESTMENT');
    }
    await phone.write(text);
    const distance = await phone.measureAboveKeyboard('POST_CREATION_FORMATTING');
    assert.ok(distance < 24, `The toolbar is ${distance} points above the keyboard.`);
    await phone.losePage();
    await phone.press('POST_CREATION_IMAGE_GALLERY');
    await choosePhoto(phone);
    await phone.see('ACTIVITY_ATTACHMENT');
    await phone.press('POST_CREATION_POST_BUTTON');
    await phone.pressText(text);
    await phone.see('POST_DETAILS_SCREEN');
    await phone.see('ACTIVITY_ATTACHMENT');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('PORTFOLIO');
  },
};
