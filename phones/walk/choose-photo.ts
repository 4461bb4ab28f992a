import type { Phone } from '../phone/index.ts';

/** On iOS the application shows the photos, on newer versions of Android the system does. */
export const choosePhoto = (phone: Phone) =>
  phone.press(phone.platform === 'ios' ? 'CAMERA_ROLL_PHOTO' : 'CAMERA_ROLL_SYSTEM_GALLERY');
