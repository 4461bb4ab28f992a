import type { Phone } from '../phone/index.ts';

/** Signs out from the settings, and shows the form for signing in. */
export const logOut = async (phone: Phone) => {
  await phone.press('PROFILE');
  await phone.press('PROFILE_SCREEN_APP_SETTINGS_BUTTON');
  await phone.press('SETTINGS_SCREEN_LOGOUT_BUTTON');
};

export const logIn = async (phone: Phone, mail: string) => {
  await phone.type('COMMON_INPUTS_EMAIL', mail);
  await phone.type('COMMON_INPUTS_PASSWORD', 'Invest2026!');
  await phone.press('LOGIN_SCREEN_LOGIN_BUTTON');
};
