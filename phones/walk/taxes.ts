import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

export const taxes: Step = {
  title: 'enters a tax rate, and a tax-free allowance',
  async run(phone) {
    await phone.press('PORTFOLIO_SHARE_SETTINGS_BUTTON');
    await phone.press('DASHBOARD_SETTINGS_TAX_SWITCHER');
    await phone.type('DASHBOARD_SETTINGS_TAX_RATE_INPUT', '25');
    await phone.press('DASHBOARD_SETTINGS_TAX_SWITCHER');
    await phone.press('DASHBOARD_SETTINGS_OPEN_PORTFOLIO_SETTINGS');
    await phone.press('DASHBOARD_SETTINGS_TAX_ALLOWANCE');
    await phone.type('DASHBOARD_SETTINGS_TAX_ALLOWANCE_INPUT', '1000');
    await phone.press(BACK);
    await phone.press(BACK);
  },
};
