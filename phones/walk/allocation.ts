import type { Step } from './step.ts';

export const allocation: Step = {
  title: 'shows the allocation of the portfolio',
  async run(phone) {
    await phone.press('PORTFOLIO_SCREEN_ANALYTICS_BUTTON');
    await phone.see('PORTFOLIO_ANALYTICS_TABVIEW');
    await phone.see('PORTFOLIO_SCREEN_ANALYTICS_CHART');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  },
};
