import { Platform } from 'react-native';

export { DEVICE_UNIQUE_ID } from './unique-id';

export const IOS = 'ios';
export const ANDROID = 'android';
export const MACOS = 'macos';

export const IS_IOS = Platform.OS === IOS;
export const IS_MAC = Platform.OS === MACOS;
export const IS_ANDROID = Platform.OS === ANDROID;
/** True in every browser, also on phones. Then `IS_IOS` and `IS_ANDROID` are false. */
export const IS_WEB = Platform.OS === 'web';

export const IS_ABOVE_14_IOS = IS_IOS && Number.parseInt(String(Platform.Version), 10) >= 14;
