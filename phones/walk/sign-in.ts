import type { Phone } from '../phone/index.ts';

/** Signs in from the first start on, until the portfolio is shown. */
export const signIn = async (phone: Phone) => {
  await phone.press('EXPLANATORY_BUTTON');
  await phone.press('COMMON_BUTTONS_CONTINUE_WITH_GOOGLE');
  await phone.press('PUSH_NOTIFICATIONS_SCREEN_ALLOW_BUTTON');
  await phone.read('Apple');
};

/** Signs out from the settings, and shows the form for signing in. */
export const signOut = async (phone: Phone) => {
  await phone.press('PROFILE');
  await phone.press('PROFILE_SCREEN_APP_SETTINGS_BUTTON');
  await phone.press('SETTINGS_SCREEN_LOGOUT_BUTTON');
};

/** Signs in as another member, in the form that `signOut` leaves. */
export const signInAs = async (phone: Phone, mail: string) => {
  await phone.type('COMMON_INPUTS_EMAIL', mail);
  await phone.type('COMMON_INPUTS_PASSWORD', 'Invest2026!');
  await phone.press('LOGIN_SCREEN_LOGIN_BUTTON');
};
