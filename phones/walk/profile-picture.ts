import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

export const profilePicture: Step = {
  title: 'a photo is taken from an album for a profile, and left as it was after all',
  async walk(phone) {
    await phone.press('PROFILE');
    await phone.press('PROFILE_SCREEN_EDIT_PROFILE_BUTTON');
    await phone.press('AVATAR_EDIT');
    await phone.press('PROFILE_SCREEN_UPLOAD_AVATAR_CTA');
    await phone.press('CAMERA_ROLL_ALBUMS');
    await phone.press('CAMERA_ROLL_ALBUM');
    await phone.press('CAMERA_ROLL_PHOTO');
    await phone.press('IMAGE_CROPPER_CANCEL_BUTTON');
    await phone.press(BACK);
    await phone.see('AVATAR_EDIT');
    await phone.press(BACK);
    await phone.press('PORTFOLIO');
  },
};
