import type { Step } from './step.ts';

export const lostNetwork: Step = {
  title: 'reports that the phone is offline, and repeats a search when it is online again',
  async run(phone) {
    await phone.press('SEARCH');
    // Otherwise the requests of this screen would fail, which shows the same message.
    await phone.pause();
    phone.setOnline(false);
    // Checked before the search for the same reason.
    await phone.read('No internet connection');
    await phone.type('SEARCH_MAIN_INPUT', 'nestle');
    await phone.read('Try again');
    phone.setOnline(true);
    await phone.read(/^Nestlé/);
    // Closes the message.
    await phone.pressText('Connection restored');
    await phone.press('PORTFOLIO');
  },
};
