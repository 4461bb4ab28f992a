import type { Step } from './step.ts';

export const lostNetwork: Step = {
  title: 'a lost network is told, and what was searched for comes with the next one',
  async walk(phone) {
    await phone.press('SEARCH');
    phone.setOnline(false);
    // Told before anything fails, since a failed search says the same.
    await phone.read('No internet connection');
    await phone.type('SEARCH_MAIN_INPUT', 'nestle');
    await phone.read('Try again');
    phone.setOnline(true);
    await phone.read(/^Nestlé/);
    await phone.read('Connection restored');
    await phone.press('PORTFOLIO');
  },
};
