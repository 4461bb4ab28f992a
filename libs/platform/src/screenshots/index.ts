/** Never calls the listener, because browsers have no event for screenshots. */
export const onScreenshot =
  (_listener: () => void): (() => void) =>
  () => {};
