import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

export const invitation: Step = {
  title: 'shares an invitation',
  async run(phone) {
    await phone.press('PROFILE');
    await phone.press('PROFILE_SCREEN_REFERRAL_SCREEN');
    await phone.press('REFERRAL_SCREEN_SHARE_CTA');
    await phone.pause();
    if (phone.platform === 'ios' && !URL.canParse(phone.surroundings.clipboard))
      throw new Error('"Copy" copies more than the link.');
    await phone.press(BACK);
    await phone.press('PORTFOLIO');
  },
};
