import type { Step } from './step.ts';

export const transactionForm: Step = {
  title: 'opens the form for a transaction, and its calendar',
  async run(phone) {
    await phone.press('PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA');
    await phone.press('DATE_PICKER_FIELD');
    await phone.read('Select date');
    await phone.pause();
    await phone.press('COMMON_BUTTONS_BOTTOM_SHEET_CLOSE');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  },
};
