import assert from 'node:assert/strict';
import { chooseSource } from './choose-source.ts';
import type { Step } from './step.ts';

export const brokerForm: Step = {
  title: 'opens a broker’s sign-in form within the application, and the broker’s own application',
  async run(phone) {
    await chooseSource(phone, 'Bitpanda');
    await phone.press('IMPORT_TYPE_API');
    // Two requests: for the address of the form, and for its page.
    await phone.pause(1500);
    const height = await phone.measurePage();
    assert.ok(height > 250, `While one types, ${height} points are left of the page`);
    await phone.followInPage('broker://confirm');
    assert.equal(phone.surroundings.openedLink, 'broker://confirm');
    for (let screens = 0; screens < 3; screens += 1) {
      await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    }
  },
};
