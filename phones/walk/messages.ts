import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';
const FOLLOW = 'PROFILE_SCREEN_FOLLOW_BUTTON';
const UNITS = 'TRANSACTIONS_FORM_UNITS_FIELD';

export const messages: Step = {
  title: 'a pressed push message opens its screen, and asks before it closes a form',
  async run(phone) {
    const pressMessage = (id: string) =>
      phone.pressMessage({ url: 'u/amelie.roux', 'CIO-Delivery-ID': id });
    pressMessage('m1');
    await phone.see(FOLLOW);
    if (phone.readBadge() > 0) throw new Error('The number on the icon wasn’t removed.');
    await phone.press(BACK);
    await phone.press('PORTFOLIO');

    await phone.press('PORTFOLIO_SCREEN_ADD_NEW_TRANSACTION_CTA');
    await phone.type(UNITS, '3');
    pressMessage('m2');
    await phone.read('Discard input');
    // The question stays if another message is pressed meanwhile.
    pressMessage('m3');
    await phone.pause();
    await phone.press('COMMON_BUTTONS_BOTTOM_SHEET_CLOSE');
    await phone.press('DATE_PICKER_FIELD');
    await phone.read('Select date');
    await phone.pause();
    pressMessage('m4');
    await phone.pressText('Discard input');
    // Neither sheet is above the screen any more.
    await phone.reach(FOLLOW);
    await phone.press(BACK);
    await phone.press('PORTFOLIO');
  },
};
