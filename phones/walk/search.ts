import type { Step } from './step.ts';

export const search: Step = {
  title: 'an instrument is searched for and opened',
  async walk(phone) {
    await phone.press('SEARCH');
    await phone.read('Top movers');
    await phone.type('SEARCH_MAIN_INPUT', 'tesla');
    await phone.read('Securities');
    await phone.press('SEARCH_SUGGESTED_INSTRUMENTS');
    // Until then, its header may change under the finger.
    await phone.see('SECURITY_DETAILS_SCREEN');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('SEARCH_SHOW_ALL_INSTRUMENTS');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('PORTFOLIO');
  },
};
