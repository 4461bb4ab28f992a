import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

export const community: Step = {
  title: 'a post is read and answered, and somebody found is followed',
  async walk(phone) {
    await phone.press('FEED');
    await phone.press('ACTIVITY_COMMENT_CTA');
    await phone.see('POST_DETAILS_SCREEN');
    const suggestions = 'POST_CREATION_MENTION_SUGGESTION_WRAPPER';
    await phone.typeInSight('POST_COMMENT_TEXT_INPUT', '@ing', suggestions);
    await phone.typeInSight('POST_COMMENT_TEXT_INPUT', 'Well observed');
    await phone.pressText('Post');
    // So old is the answer.
    await phone.read(/^\dsec$/);
    // The header has to hear that nothing is left to ask about.
    await phone.rest(100);
    await phone.press(BACK);
    await phone.press('SEARCH');
    await phone.type('SEARCH_MAIN_INPUT', 'ingrid');
    await phone.press('SEARCH_SUGGESTED_PROFILES');
    await phone.press('PROFILE_SCREEN_FOLLOW_BUTTON');
    // Suggestions come with the answer.
    await phone.read('Suggested profiles');
    await phone.press(BACK);
    await phone.press('PORTFOLIO');
  },
};
