/** The order of layers that cover the same part of the screen. */
export const ZINDEX_TOAST_CONTAINER = 10000;
export const ZINDEX_BOTTOM_SHEET = 1000;
/** @public */
export const ZINDEX_BACK_BUTTON = 1000;
/** @public */
export const ZINDEX_IMAGE_BUTTON_PICKER = 100;
export const ZINDEX_BACKGROUND_IMAGE = 0;
