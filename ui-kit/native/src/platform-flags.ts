import { IS_ANDROID } from '@korvane/platform';
import { Platform } from 'react-native';

const androidLevel = IS_ANDROID ? Number(Platform.Version) : Number.NaN;

/** From this level on Android asks whether notifications may be shown; both bounds are included. */
export const IS_ABOVE_33_ANDROID = androidLevel >= 33;
export const IS_BELOW_32_ANDROID = androidLevel <= 32;
