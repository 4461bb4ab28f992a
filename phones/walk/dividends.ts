import type { Step } from './step.ts';

export const dividends: Step = {
  title: 'the dividends of all years are looked at',
  async walk(phone) {
    await phone.press('DIVIDENDS_BUTTON');
    await phone.see('DIVIDENDS_BAR_CHART');
    await phone.read('All-Time');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  },
};
