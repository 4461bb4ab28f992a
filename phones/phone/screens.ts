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

/** The usual Android phone, beside another application. */
export const SPLIT_SCREENS = {
  upper: {
    ...USUAL_SCREENS.android,
    height: 417,
    insets: { top: 32, bottom: 0, ...SIDES },
    split: { top: 0, displayHeight: 844 },
  },
  lower: {
    ...USUAL_SCREENS.android,
    height: 417,
    insets: { top: 0, bottom: 24, ...SIDES },
    split: { top: 427, displayHeight: 844 },
  },
} satisfies Record<string, Screen>;

const TABLET = { keyboardHeight: 336, insets: { top: 32, bottom: 24, ...SIDES } };

export const TABLET_SCREENS = {
  upright: { width: 800, height: 1280, ...TABLET },
  turned: { width: 1280, height: 800, ...TABLET },
} satisfies Record<string, Screen>;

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
