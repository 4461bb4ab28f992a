import type { Platform } from '../device/host.ts';
import type { Screen } from '../device/screen.ts';

const SIDES = { left: 0, right: 0 };

/** A usual phone. */
export const USUAL_SCREENS: Record<Platform, Screen> = {
  android: {
    ...{ width: 390, height: 844, keyboardHeight: 336 },
    insets: { top: 32, bottom: 24, ...SIDES },
  },
  ios: {
    ...{ width: 390, height: 844, keyboardHeight: 336 },
    insets: { top: 47, bottom: 34, ...SIDES },
  },
};

/** An old Android phone with three buttons below the screen, and an iPhone with a home button. */
export const LOW_SCREENS: Record<Platform, Screen> = {
  android: {
    ...{ width: 360, height: 640, keyboardHeight: 253 },
    insets: { top: 24, bottom: 48, ...SIDES },
  },
  ios: {
    ...{ width: 320, height: 568, keyboardHeight: 253 },
    insets: { top: 20, bottom: 0, ...SIDES },
  },
};
