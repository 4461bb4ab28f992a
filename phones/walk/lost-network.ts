import type { Step } from './step.ts';

export const lostNetwork: Step = {
  title: 'a lost network is told, and what was searched for comes with the next one',
  async walk(phone) {
    await phone.press('SEARCH');
    phone.setOnline(false);
    await phone.type('SEARCH_MAIN_INPUT', 'nestle');
    await phone.read('No internet connection');
    phone.setOnline(true);
    await phone.read(/^Nestlé/);
    await phone.read('Connection restored');
    await phone.press('PORTFOLIO');
  },
};
