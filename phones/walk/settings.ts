import assert from 'node:assert/strict';
import type { Phone } from '../phone/index.ts';
import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';
const CLOSE = 'COMMON_BUTTONS_BOTTOM_SHEET_CLOSE';
const FEEDBACK = 'BOTTOM_SHEET_FEEDBACK_INPUT';

export const settings: Step = {
  title: 'changes settings, and sends feedback',
  async run(phone) {
    const tab = phone.platform === 'android' ? 'tab' : 'button';
    await checkSpoken(phone, 'PROFILE', tab, 'Profile');
    await checkSpoken(phone, 'PORTFOLIO_CHART_OPTION_week', tab);
    await phone.press('PROFILE');
    await phone.press('PROFILE_SCREEN_APP_SETTINGS_BUTTON');
    await checkSpoken(phone, 'SETTINGS_SCREEN_APPEARANCE_BUTTON', 'button');
    await phone.press('SETTINGS_SCREEN_APPEARANCE_BUTTON');
    await checkSpoken(phone, 'APPEARENCE_SCREEN_HAPTIC_SWITCH', 'switch', 'Enable haptic feedback');
    await phone.press('APPEARENCE_SCREEN_DARK_CHECKBOX');
    await phone.pause();
    if (phone.platform === 'android' && phone.surroundings.navigationBar !== 'light')
      throw new Error('The navigation bar stays light.');
    await phone.press(BACK);
    await phone.press('SETTINGS_SCREEN_ACCOUNT_SETTINGS_BUTTON');
    await phone.press('PERSONAL_INFORMATION_SCREEN_LANGUAGE_FIELD');
    await phone.press(CLOSE);
    await phone.press('PERSONAL_INFORMATION_SCREEN_DELETE_ACCOUNT_BUTTON');
    await phone.type(FEEDBACK, 'No reason');
    await phone.press(CLOSE);
    await phone.press(BACK);
    await phone.press('SETTINGS_SCREEN_FEEDBACK_BUTTON');
    await phone.type(FEEDBACK, 'Lovely');
    await phone.pressWhileTyping('BOTTOM_SHEET_FEEDBACK_ACTION_BUTTON');
    await phone.pressText('Your feedback has been sent successfully');
    await phone.press(BACK);
    await phone.press('PORTFOLIO');
  },
};

/**
 * Checks what a screen reader calls a control. Some components of React Native ignore `role` and
 * `aria-label`, which browsers understand.
 */
const checkSpoken = async (phone: Phone, id: string, role: string, label?: string) => {
  const { accessibilityRole, accessibilityLabel } = (await phone.see(id)).props;
  assert.deepEqual([accessibilityRole, accessibilityLabel], [role, label], id);
};
