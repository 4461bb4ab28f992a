import assert from 'node:assert/strict';
import type { Step } from './step.ts';

export const watchlist: Step = {
  title: 'removes instruments from the watchlist, and adds one',
  async run(phone) {
    await phone.press('MARKETS');
    await phone.see('WATCHLIST_SCREEN_POSITION');
    await phone.press('WATCHLIST_EDIT_BUTTON');
    const readButtons = () => phone.readAloud().filter((text) => text.startsWith('Delete: '));
    const [first = '', next] = readButtons();
    await phone.pressTwice(first);
    await phone.pressText('Security successfully removed from watchlist.');
    assert.equal(readButtons()[0], next);
    await phone.press('WATCHLIST_EDIT_BUTTON');

    await phone.press('WATCHLIST_SCREEN_POSITION');
    await phone.read('Remove');
    // The button works only after the watchlist has been refetched.
    await phone.pause();
    await phone.press('INSTRUMENT_DETAILS_WATCHLIST_SWITCHER');
    await phone.read('Add to watchlist');
    await phone.press('INSTRUMENT_DETAILS_WATCHLIST_SWITCHER');
    await phone.read('Security successfully added to watchlist.');
    // Must be answered, because iOS shows no other dialog or modal before.
    await phone.read('Do you enjoy using korvane?');
    await phone.pressText('Yes');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.see('WATCHLIST_SCREEN_POSITION');
    await phone.press('PORTFOLIO');
  },
};
