import type { Step } from './step.ts';

export const search: Step = {
  title: 'searches for an instrument and opens it',
  async run(phone) {
    await phone.press('SEARCH');
    await phone.read('Top movers');
    await phone.type('SEARCH_MAIN_INPUT', 'tesla');
    await phone.read('Securities');
    await phone.press('SEARCH_SUGGESTED_INSTRUMENTS');
    // Until then, the header can change during a press.
    await phone.see('SECURITY_DETAILS_SCREEN');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('SEARCH_SHOW_ALL_INSTRUMENTS');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('PORTFOLIO');
  },
};
