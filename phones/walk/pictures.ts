import type { Step } from './step.ts';

export const pictures: Step = {
  title: 'shows a post’s picture on the full screen, and closes it by dragging',
  async run(phone) {
    await phone.press('SEARCH');
    await phone.type('SEARCH_MAIN_INPUT', 'elliot');
    await phone.press('SEARCH_SUGGESTED_PROFILES');
    await phone.press('ACTIVITY_ATTACHMENT');
    const finger = await phone.touch('ACTIVITY_PREVIEW', 100);
    finger.moveTo(100, 150);
    finger.moveTo(100, 300);
    finger.lift();
    await phone.pause();
    await phone.press('ACTIVITY_ATTACHMENT');
    await phone.press('ACTIVITY_PREVIEW_CLOSE');
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('FEED');
    await phone.press('activityControl');
    await phone.press('ACTIVITY_CONTROLS_BOOKMARK');
    await phone.see('POST_BOOKMARKED');
    await phone.press('PORTFOLIO');
  },
};
