import assert from 'node:assert/strict';
import { choosePhoto } from './choose-photo.ts';
import type { Step } from './step.ts';

const BACK = 'COMMON_BUTTONS_SCREEN_HEADER_BACK';

export const profilePicture: Step = {
  title: 'takes and chooses photos for the profile, zooms, and cancels both',
  async run(phone) {
    await phone.press('PROFILE');
    await phone.press('PROFILE_SCREEN_EDIT_PROFILE_BUTTON');
    await phone.press('AVATAR_EDIT');
    await phone.press('PROFILE_SCREEN_UPLOAD_AVATAR_CTA');
    // Buttons can be replaced during a press while the first photos load.
    await phone.pause();
    await phone.press('CAMERA_ROLL_CAMERA');
    await phone.press('IMAGE_CROPPER_CANCEL_BUTTON');
    if (phone.platform === 'ios') {
      await phone.press('CAMERA_ROLL_ALBUMS');
      await phone.press('CAMERA_ROLL_ALBUM');
    }
    await choosePhoto(phone);
    await phone.pause();
    const readWidth = async () => Number((await phone.see('IMAGE_CROPPER_PICTURE')).props.width);
    const width = await readWidth();
    await phone.press('IMAGE_CROPPER_ZOOM_IN_BUTTON');
    await phone.pause();
    assert.equal(((await readWidth()) / width).toFixed(2), '1.25');
    await phone.press('IMAGE_CROPPER_CANCEL_BUTTON');
    await phone.press(BACK);
    await phone.see('AVATAR_EDIT');
    await phone.press(BACK);
    await phone.press('PORTFOLIO');
  },
};
