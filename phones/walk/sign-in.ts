import type { Phone } from '../phone/index.ts';

/** From the very first start to the portfolio. */
export const signIn = async (phone: Phone) => {
  await phone.press('EXPLANATORY_BUTTON');
  await phone.press('AUTHORIZATION_SCREEN_LOGIN_LINK');
  await phone.type('COMMON_INPUTS_EMAIL', 'demo@example.com');
  await phone.type('COMMON_INPUTS_PASSWORD', 'Invest2026!');
  await phone.press('LOGIN_SCREEN_LOGIN_BUTTON');
  await phone.press('PUSH_NOTIFICATIONS_SCREEN_ALLOW_BUTTON');
  await phone.read('Apple');
};
