/*
 * A phone's browser opens the keyboard over the page and leaves the page its size. Only what is seen
 * of the page gets smaller.
 */

/** How much of the page's end the keyboard covers; unknown while somebody has zoomed in. */
export const measureKeyboard = () => {
  const { visualViewport: visible } = window;
  // Who has zoomed in sees a part of the page, too.
  if (visible?.scale !== 1) return undefined;
  return Math.max(0, innerHeight - visible.height - visible.offsetTop);
};

/** Tells whenever that may have changed. */
export const watchKeyboard = (tell: () => void) => {
  const listeners = new AbortController();
  for (const event of ['resize', 'scroll']) {
    window.visualViewport?.addEventListener(event, tell, { signal: listeners.signal });
  }
  return () => listeners.abort();
};
