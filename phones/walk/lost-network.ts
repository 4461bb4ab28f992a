import type { Step } from './step.ts';

export const lostNetwork: Step = {
  title: 'reports that the phone is offline, and repeats a search when it is online again',
  async run(phone) {
    await phone.press('SEARCH');
    phone.setOnline(false);
    // Checked before the search, because a failed one shows the same message.
    await phone.read('No internet connection');
    await phone.type('SEARCH_MAIN_INPUT', 'nestle');
    await phone.read('Try again');
    phone.setOnline(true);
    await phone.read(/^Nestlé/);
    await phone.read('Connection restored');
    await phone.press('PORTFOLIO');
  },
};
