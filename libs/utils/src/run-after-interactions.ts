/** After this time the task runs even if the browser isn't idle. */
const IDLE_TIMEOUT_MS = 500;

/** Runs a task when the browser is idle. Returns a function that cancels it. */
export const runAfterInteractions = (task: () => void): (() => void) => {
  // Safari doesn't support `requestIdleCallback`.
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(task);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(() => task(), { timeout: IDLE_TIMEOUT_MS });
  return () => cancelIdleCallback(handle);
};
