import type { Step } from './step.ts';

export const transactionList: Step = {
  title: 'all transactions are listed, with a field to search them',
  async walk(phone) {
    await phone.press('TRANSACTIONS_BUTTON');
    await phone.type('TRANSACTION_SEARCH_FIELD', 'Apple');
    await phone.rest();
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
  },
};
