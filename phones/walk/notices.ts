import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

export const notices: Step = {
  title: 'opens notifications, and shows all members of a grouped one',
  async run(phone) {
    await phone.press('FEED');
    await phone.press('HOME_SCREEN_NOTIFICATION_BUTTON');
    await phone.see('NOTIFICATION_SCREEN');
    await phone.pressText('have commented on your activity');
    await phone.read('has commented on your activity');
    await phone.press(BACK);
    await phone.press(BACK);
    await phone.press('PORTFOLIO');
  },
};
