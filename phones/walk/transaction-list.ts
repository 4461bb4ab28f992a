import type { Step } from './step.ts';

export const transactionList: Step = {
  title: 'lists all transactions, and searches them',
  async run(phone) {
    await phone.press('TRANSACTIONS_BUTTON');
    await phone.type('TRANSACTION_SEARCH_FIELD', 'Apple');
    await phone.pause();
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  },
};
