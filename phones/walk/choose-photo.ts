import type { Phone } from '../phone/index.ts';

/** An iPhone's photos are shown by the application, those of a newer Android by the system. */
export const choosePhoto = (phone: Phone) =>
  phone.press(phone.platform === 'ios' ? 'CAMERA_ROLL_PHOTO' : 'CAMERA_ROLL_SYSTEM_GALLERY');
