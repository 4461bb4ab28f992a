import { IS_ANDROID } from '@korvane/platform';
import { Platform } from 'react-native';

const androidLevel = IS_ANDROID ? Number(Platform.Version) : Number.NaN;

/**
 * From Android 13 (level 33) on, applications must ask before they show notifications. Both names
 * include their number.
 */
export const IS_ABOVE_33_ANDROID = androidLevel >= 33;
export const IS_BELOW_32_ANDROID = androidLevel <= 32;
