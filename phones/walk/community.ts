import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

export const community: Step = {
  title: 'comments on a post, and follows a profile from the search',
  async run(phone) {
    await phone.press('FEED');
    await phone.press('ACTIVITY_COMMENT_CTA');
    await phone.see('POST_DETAILS_SCREEN');
    await phone.type('POST_COMMENT_TEXT_INPUT', '@ing');
    await phone.pressWhileTyping('POST_CREATION_MENTION_SUGGESTION_BUTTON');
    await phone.type('POST_COMMENT_TEXT_INPUT', 'Well observed');
    await phone.pressText('Post');
    // The age of the new comment.
    await phone.read(/^\dsec$/);
    // Until then, going back would ask whether to discard the comment.
    await phone.pause(100);
    await phone.press(BACK);
    await phone.press('SEARCH');
    await phone.type('SEARCH_MAIN_INPUT', 'ingrid');
    await phone.press('SEARCH_SUGGESTED_PROFILES');
    await phone.press('PROFILE_SCREEN_FOLLOW_BUTTON');
    // Shown after the request has succeeded.
    await phone.read('Suggested profiles');
    await phone.press(BACK);
    await phone.press('PORTFOLIO');
  },
};
