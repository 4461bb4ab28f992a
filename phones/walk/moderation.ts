import { signInAs, signOut } from './sign-in.ts';
import type { Step } from './step.ts';

export const moderation: Step = {
  title: 'a moderator edits the post of another member',
  async run(phone) {
    await signOut(phone);
    await signInAs(phone, 'moderator@example.com');
    await phone.press('SEARCH');
    await phone.type('SEARCH_MAIN_INPUT', 'elliot');
    await phone.press('SEARCH_SUGGESTED_PROFILES');
    await phone.press('activityControl');
    await phone.press('ACTIVITY_CONTROLS_EDIT');
    await phone.write('Checked');
    await phone.pressWhileTyping('Edit post');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('PORTFOLIO');
  },
};
