import type { Step } from './step.ts';

export const sharing: Step = {
  title: 'shares a portfolio',
  async run(phone) {
    await phone.press('PORTFOLIO_SHARE_BUTTON');
    await phone.press('DAHSBOARD_SHOW_RELATIVE_CHECKBOX');
    await phone.press('DASHBOARD_SHARE_BUTTON');
    await phone.see('PORTFOLIO_SCREEN_POSITIONS');
    await phone.pause();
  },
};
