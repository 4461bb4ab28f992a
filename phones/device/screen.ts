/** The size of the screen. Every view is as wide as the screen, and has the same height. */
export const SCREEN = { width: 390, height: 844, scale: 3, fontScale: 1 };
export const VIEW_HEIGHT = 100;
export const INSETS = { top: 47, bottom: 34, left: 0, right: 0 };
