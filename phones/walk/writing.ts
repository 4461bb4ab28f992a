import { choosePhoto } from './choose-photo.ts';
import type { Step } from './step.ts';

export const writing: Step = {
  title: 'adds a photo to a post, and discards it',
  async run(phone) {
    await phone.press('FEED');
    await phone.press('CREATE_NEW_POST');
    await phone.press('POST_CREATION_IMAGE_GALLERY');
    await choosePhoto(phone);
    await phone.see('ACTIVITY_ATTACHMENT');
    await phone.swipeBack();
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('DRAFT_FORM_DISCARD');
    await phone.press('PORTFOLIO');
  },
};
