import type { Step } from './step.ts';

export const messages: Step = {
  title: 'a pressed push message opens its screen',
  async run(phone) {
    phone.pressMessage({ url: 'u/amelie.roux', 'CIO-Delivery-ID': 'm1' });
    await phone.see('PROFILE_SCREEN_FOLLOW_BUTTON');
    if (phone.readBadge() > 0) throw new Error('The number on the icon wasn’t removed.');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('PORTFOLIO');
  },
};
