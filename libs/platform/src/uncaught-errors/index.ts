/** Hears of each failure that nobody else has taken care of. */
export const onUncaughtError = (handler: (error: unknown) => void) => {
  addEventListener('error', ({ error, message }) => handler(error ?? message));
  addEventListener('unhandledrejection', ({ reason }) => handler(reason));
};
