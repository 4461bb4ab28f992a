import type { Step } from './step.ts';

export const yearlyReview: Step = {
  title: 'a picture of the year is shared',
  async walk(phone) {
    await phone.press('REWIND_BANNER');
    await phone.press('DASHBOARD_SHARE_BUTTON');
    await phone.rest();
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  },
};
