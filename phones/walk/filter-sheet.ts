import type { Step } from './step.ts';

export const filterSheet: Step = {
  title: 'opens and closes a sheet',
  async run(phone) {
    await phone.press('PORTFOLIO_FILTERS_BUTTON');
    await phone.press('COMMON_BUTTONS_BOTTOM_SHEET_CLOSE');
  },
};
