import type { Step } from './step.ts';

export const profile: Step = {
  title: 'shows the tabs of the member’s own profile',
  async run(phone) {
    await phone.press('PROFILE');
    await phone.read('Clara Brandt');
    await phone.press('PROFILE_SCREEN_PORTFOLIO_TAB');
    await phone.read('Apple');
    await phone.press('PROFILE_SCREEN_WATCHLIST_TAB');
    await phone.read('ASML');
    await phone.press('PORTFOLIO');
  },
};
