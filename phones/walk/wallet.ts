import { chooseSource } from './choose-source.ts';
import type { Step } from './step.ts';

export const wallet: Step = {
  title: 'opens the form for the address of a wallet',
  async run(phone) {
    await chooseSource(phone, 'MetaMask');
    await phone.pressText('Public address');
    await phone.pressText('Continue');
    // Only opens the keyboard: an address would be stored, and a part of one moves the button.
    await phone.type('PORTFOLIO_IMPORT_WALLET_CONNECTION_ADDRESS', '');
    await phone.measureAboveKeyboard('PORTFOLIO_IMPORT_WALLET_CONNECT_BUTTON');
    for (let screens = 0; screens < 4; screens += 1) {
      await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    }
  },
};
