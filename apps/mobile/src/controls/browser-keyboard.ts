/*
 * Browsers on phones open the keyboard above the page and don't resize the page. Only the visual
 * viewport gets smaller.
 */

/**
 * How many pixels of the page's lower end the keyboard covers; unknown while the page is zoomed in.
 */
export const measureKeyboard = () => {
  const { visualViewport: visible } = window;
  // Zooming in makes the visual viewport smaller as well.
  if (visible?.scale !== 1) return undefined;
  return Math.max(0, innerHeight - visible.height - visible.offsetTop);
};

/** Calls `tell` when the result of `measureKeyboard` may have changed. */
export const watchKeyboard = (tell: () => void) => {
  const listeners = new AbortController();
  for (const event of ['resize', 'scroll']) {
    window.visualViewport?.addEventListener(event, tell, { signal: listeners.signal });
  }
  return () => listeners.abort();
};
