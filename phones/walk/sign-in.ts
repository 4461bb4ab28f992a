import type { Phone } from '../phone/index.ts';

/** Signs in from the first start on, until the portfolio is shown. */
export const signIn = async (phone: Phone) => {
  await phone.press('EXPLANATORY_BUTTON');
  await phone.press('COMMON_BUTTONS_CONTINUE_WITH_GOOGLE');
  await phone.press('PUSH_NOTIFICATIONS_SCREEN_ALLOW_BUTTON');
  await phone.read('Apple');
};
