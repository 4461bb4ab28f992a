import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

export const settings: Step = {
  title: 'changes settings, and sends feedback',
  async run(phone) {
    await phone.press('PROFILE');
    await phone.press('PROFILE_SCREEN_APP_SETTINGS_BUTTON');
    await phone.press('SETTINGS_SCREEN_APPEARANCE_BUTTON');
    await phone.press('APPEARENCE_SCREEN_DARK_CHECKBOX');
    await phone.pause();
    if (phone.platform === 'android' && phone.surroundings.navigationBar !== 'light')
      throw new Error('The navigation bar stays light.');
    await phone.press(BACK);
    await phone.press('SETTINGS_SCREEN_ACCOUNT_SETTINGS_BUTTON');
    await phone.press('PERSONAL_INFORMATION_SCREEN_LANGUAGE_FIELD');
    await phone.press('COMMON_BUTTONS_BOTTOM_SHEET_CLOSE');
    await phone.press(BACK);
    await phone.press('SETTINGS_SCREEN_FEEDBACK_BUTTON');
    await phone.type('BOTTOM_SHEET_FEEDBACK_INPUT', 'Lovely');
    await phone.press('BOTTOM_SHEET_FEEDBACK_ACTION_BUTTON');
    await phone.pause();
    await phone.press(BACK);
    await phone.press('PORTFOLIO');
  },
};
