/*
 * Some browsers make the page lower to have room for the keyboard. So does whoever makes a window
 * lower, which is why it counts only if it happens while somebody is in a text field.
 */

/** At least; what is lower is one of the browser's own bars. */
export const KEYBOARD_HEIGHT = 150;

const full = { width: 0, height: 0 };
let isLowered = false;

const measure = () => {
  const { innerHeight: height, innerWidth: width } = window;
  // A device that was turned has another height.
  full.height = width === full.width ? Math.max(full.height, height) : height;
  full.width = width;
  const isLow = full.height - height > KEYBOARD_HEIGHT;
  // The field loses the focus before the keyboard has gone.
  isLowered = isLow && (isLowered || isInTextField());
};

const isInTextField = () => Boolean(document.activeElement?.matches('input, textarea'));

export const isPageLowered = () => isLowered;

/** Tells whenever that may have changed. */
export const watchPageHeight = (tell: () => void) => {
  const update = () => {
    measure();
    tell();
  };
  measure();
  addEventListener('resize', update);
  return () => removeEventListener('resize', update);
};
