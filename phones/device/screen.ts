/** The screen that layouts are worked out for; every view reports its width. */
export const SCREEN = { width: 390, height: 844, scale: 3, fontScale: 1 };
export const VIEW_HEIGHT = 100;
export const INSETS = { top: 47, bottom: 34, left: 0, right: 0 };
