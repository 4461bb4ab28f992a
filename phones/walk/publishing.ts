import type { Step } from './step.ts';

export const publishing: Step = {
  title: 'a post is written and published',
  async walk(phone) {
    await phone.press('FEED');
    await phone.press('CREATE_NEW_POST');
    await phone.write('My first post from a phone');
    await phone.press('POST_CREATION_IMAGE_GALLERY');
    await phone.press('CAMERA_ROLL_PHOTO');
    await phone.see('ACTIVITY_ATTACHMENT');
    await phone.press('POST_CREATION_POST_BUTTON');
    await phone.read('My first post from a phone');
    await phone.press('PORTFOLIO');
  },
};
