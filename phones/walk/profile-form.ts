import type { Step } from './step.ts';

const LINES = 'I\nbuy\nand\nhold\nand\nwait\nand\nsmile';

export const profileForm: Step = {
  title: 'writes a biography with many lines and another name, and discards both',
  async run(phone) {
    await phone.press('PROFILE');
    await phone.press('PROFILE_SCREEN_EDIT_PROFILE_BUTTON');
    await phone.type('BIO_INPUT', LINES);
    await phone.type('FULL_NAME_INPUT', 'Clara');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.pressText('Discard input');
    await phone.press('PORTFOLIO');
  },
};
