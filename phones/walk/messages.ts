import type { Step } from './step.ts';

export const messages: Step = {
  title: 'a pressed message leads to what it is about',
  async walk(phone) {
    phone.pressMessage({ url: 'u/amelie.roux', 'CIO-Delivery-ID': 'm1' });
    await phone.see('PROFILE_SCREEN_FOLLOW_BUTTON');
    if (phone.readBadge() > 0) throw new Error('The icon still counts what was seen.');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('PORTFOLIO');
  },
};
