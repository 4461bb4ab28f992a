import type { Step } from './step.ts';

export const watchlist: Step = {
  title: 'an instrument is taken off the watchlist',
  async walk(phone) {
    await phone.press('MARKETS');
    await phone.see('WATCHLIST_SCREEN_POSITION');
    await phone.press('WATCHLIST_EDIT_BUTTON');
    await phone.press('DELETE_WATCHLIST_ICON');
    await phone.read('Security successfully removed from watchlist.');
    await phone.press('WATCHLIST_EDIT_BUTTON');
    await phone.press('WATCHLIST_SCREEN_POSITION');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('PORTFOLIO');
  },
};
