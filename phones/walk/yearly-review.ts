import type { Step } from './step.ts';

export const yearlyReview: Step = {
  title: 'shares a picture of the yearly review',
  async run(phone) {
    await phone.press('REWIND_BANNER');
    await phone.press('DASHBOARD_SHARE_BUTTON');
    await phone.pause();
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  },
};
