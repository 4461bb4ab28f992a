import type { Step } from './step.ts';

const ADD = 'PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA';
const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

export const transactionForm: Step = {
  title: 'opens the form for a transaction and its calendar, and leaves it empty and filled in',
  async run(phone) {
    await phone.press(ADD);
    await phone.press('DATE_PICKER_FIELD');
    await phone.read('Select date');
    await phone.pause();
    await phone.press('COMMON_BUTTONS_BOTTOM_SHEET_CLOSE');
    await (phone.platform === 'ios' ? phone.swipeBack() : phone.press(BACK));
    await phone.press(ADD);
    await phone.type('TRANSACTIONS_FORM_UNITS_FIELD', '3');
    // Without an instrument, it only shows what is missing.
    await phone.pressWhileTyping('TRANSACTIONS_FORM_SAVE_AND_NEW');
    await phone.swipeBack();
    await phone.press(BACK);
    await phone.pressText('Discard input');
  },
};
