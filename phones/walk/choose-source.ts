import type { Phone } from '../phone/index.ts';

/** Opens the ways in which a bank or broker can be connected. */
export const chooseSource = async (phone: Phone, name: string) => {
  await phone.press('PORTFOLIO_SCREEN_ADD_NEW_PORTFOLIO_CTA');
  await phone.type('PORTFOLIO_IMPORT_SEARCH_INPUT', name.toLowerCase());
  await phone.pressText(name);
};
