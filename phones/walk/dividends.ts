import type { Step } from './step.ts';

export const dividends: Step = {
  title: 'shows the dividends of all years, and shares them as a picture',
  async run(phone) {
    await phone.press('DIVIDENDS_BUTTON');
    await phone.see('DIVIDENDS_BAR_CHART');
    await phone.read('All-Time');
    await phone.press('DASHBOARD_SHARE_DIVIDEND_BUTTON');
    // The pictures to share must have loaded.
    await phone.pause();
    await phone.press('DASHBOARD_SHARE_BUTTON');
    await phone.pause();
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  },
};
