import { signInAs, signOut } from './sign-in.ts';
import type { Step } from './step.ts';

export const tour: Step = {
  title: 'shows a tour before a member’s first post',
  async run(phone) {
    await signOut(phone);
    await signInAs(phone, 'new@example.com');
    await phone.press('FEED');
    await phone.press('CREATE_NEW_POST');
    await phone.read('Add a trade to your post');
    await phone.press('FEATURE_ONBOARDING_NEXT_CTA');
    await phone.press('FEATURE_ONBOARDING_NEXT_CTA');
    await phone.read('Let’s go!');
    await phone.press('FEATURE_ONBOARDING_NEXT_CTA');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    // A step ends on the portfolio, and this member has none.
    await signOut(phone);
    await signInAs(phone, 'demo@example.com');
  },
};
