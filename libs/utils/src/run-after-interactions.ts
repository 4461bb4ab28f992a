/** Work may wait for touches and animations, but not for ever. */
const PATIENCE = 500;

/** Runs the task when the device has a moment to spare; the function returned calls it off. */
export const runAfterInteractions = (task: () => void): (() => void) => {
  // Safari has no idle callbacks.
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(task);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(() => task(), { timeout: PATIENCE });
  return () => cancelIdleCallback(handle);
};
