/*
 * Some browsers reduce the height of the page when the keyboard opens. A user who resizes the
 * window does so too, so a lower page counts only if a text field has the focus.
 */

/** The minimum height of a keyboard. Smaller changes come from the browser's own bars. */
export const KEYBOARD_HEIGHT = 150;

const full = { width: 0, height: 0 };
let isLowered = false;

const measure = () => {
  const { innerHeight: height, innerWidth: width } = window;
  // A rotated device has a different height.
  full.height = width === full.width ? Math.max(full.height, height) : height;
  full.width = width;
  const isLow = full.height - height > KEYBOARD_HEIGHT;
  // The field loses the focus before the keyboard is closed.
  isLowered = isLow && (isLowered || isInTextField());
};

const isInTextField = () => Boolean(document.activeElement?.matches('input, textarea'));

export const isPageLowered = () => isLowered;

/** Calls the listener when the result of `isPageLowered` may have changed. */
export const watchPageHeight = (tell: () => void) => {
  const update = () => {
    measure();
    tell();
  };
  measure();
  addEventListener('resize', update);
  return () => removeEventListener('resize', update);
};
