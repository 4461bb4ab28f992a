import type { Step } from './step.ts';

export const transactionForm: Step = {
  title: 'the form for a transaction opens, and its calendar',
  async walk(phone) {
    await phone.press('PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA');
    await phone.press('DATE_PICKER_FIELD');
    await phone.read('Select date');
    await phone.rest();
    await phone.press('COMMON_BUTTONS_BOTTOM_SHEET_CLOSE');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  },
};
