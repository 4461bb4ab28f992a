/** Calls back whenever somebody takes a picture of the screen; no browser tells. */
export const onScreenshot =
  (_listener: () => void): (() => void) =>
  () => {};
