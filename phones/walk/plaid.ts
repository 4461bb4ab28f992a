import { chooseSource } from './choose-source.ts';
import type { Step } from './step.ts';

export const plaid: Step = {
  title: 'opens and leaves the pages of Plaid',
  async run(phone) {
    await chooseSource(phone, 'Robinhood');
    await phone.press('IMPORT_TYPE_PLAID');
    // The sheet ignores touches while it moves.
    await phone.see('COMMON_BUTTONS_BOTTOM_SHEET_CLOSE');
    await phone.pause(1000);
    await phone.press('COMMON_BUTTONS_BOTTOM_SHEET_CLOSE');
    await phone.pause();
    for (let screens = 0; screens < 2; screens += 1) {
      await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    }
  },
};
