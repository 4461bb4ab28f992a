import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

export const review: Step = {
  title: 'a card of the year is shared, and a friend invited',
  async walk(phone) {
    await phone.press('PROFILE');
    await phone.press('PROFILE_SCREEN_APP_SETTINGS_BUTTON');
    await phone.press('REWIND_BANNER');
    await phone.press('DASHBOARD_SHARE_BUTTON');
    await phone.rest();
    await phone.press(BACK);
    await phone.press('SETTINGS_SCREEN_INVITE_BUTTON');
    await phone.press('REFERRAL_SCREEN_SHARE_CTA');
    await phone.rest();
    await phone.press(BACK);
    await phone.press(BACK);
    await phone.press('PORTFOLIO');
  },
};
