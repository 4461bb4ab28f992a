import type { Step } from './step.ts';

export const dividends: Step = {
  title: 'the dividends of all years are looked at, and shared as a picture',
  async walk(phone) {
    await phone.press('DIVIDENDS_BUTTON');
    await phone.see('DIVIDENDS_BAR_CHART');
    await phone.read('All-Time');
    await phone.press('DASHBOARD_SHARE_DIVIDEND_BUTTON');
    // Until the pictures have come, there is nothing to share.
    await phone.rest();
    await phone.press('DASHBOARD_SHARE_BUTTON');
    await phone.rest();
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  },
};
