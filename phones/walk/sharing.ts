import type { Step } from './step.ts';

export const sharing: Step = {
  title: 'a portfolio is shared',
  async walk(phone) {
    await phone.press('PORTFOLIO_SHARE_BUTTON');
    await phone.press('DAHSBOARD_SHOW_RELATIVE_CHECKBOX');
    await phone.press('DASHBOARD_SHARE_BUTTON');
    await phone.see('PORTFOLIO_SCREEN_POSITIONS');
    await phone.rest();
  },
};
