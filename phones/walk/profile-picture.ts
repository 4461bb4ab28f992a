import type { Step } from './step.ts';

export const profilePicture: Step = {
  title: 'a photo is chosen from an album for the top of a profile',
  async walk(phone) {
    await phone.press('PROFILE');
    await phone.press('PROFILE_SCREEN_EDIT_PROFILE_BUTTON');
    await phone.press('COVER_EDIT');
    await phone.press('PROFILE_SCREEN_UPLOAD_AVATAR_CTA');
    await phone.press('CAMERA_ROLL_ALBUMS');
    await phone.press('CAMERA_ROLL_ALBUM');
    await phone.press('CAMERA_ROLL_PHOTO');
    await phone.see('COVER_EDIT');
    await phone.rest();
    await phone.press('COMMON_BUTTONS_SCREEN_HEADER_BACK');
    await phone.press('PORTFOLIO');
  },
};
