import type { Step } from './step.ts';

export const watchlist: Step = {
  title: 'instruments are taken off the watchlist, and put on it',
  async walk(phone) {
    await phone.press('MARKETS');
    await phone.see('WATCHLIST_SCREEN_POSITION');
    await phone.press('WATCHLIST_EDIT_BUTTON');
    await phone.press('DELETE_WATCHLIST_ICON');
    await phone.read('Security successfully removed from watchlist.');
    await phone.press('WATCHLIST_EDIT_BUTTON');

    await phone.press('WATCHLIST_SCREEN_POSITION');
    await phone.read('Remove');
    // The star answers once the list has been asked for again.
    await phone.rest();
    await phone.press('INSTRUMENT_DETAILS_WATCHLIST_SWITCHER');
    await phone.read('Add to watchlist');
    await phone.press('INSTRUMENT_DETAILS_WATCHLIST_SWITCHER');
    await phone.read('Security successfully added to watchlist.');
    // Until it is answered, an iPhone shows no other question and no layer.
    await phone.read('Do you enjoy using korvane?');
    await phone.pressText('Yes');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.see('WATCHLIST_SCREEN_POSITION');
    await phone.press('PORTFOLIO');
  },
};
