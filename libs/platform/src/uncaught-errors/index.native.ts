type Handler = (error: unknown, isFatal?: boolean) => void;

/** Hears of each failure that nobody else has taken care of, before the device does. */
export const onUncaughtError = (handler: (error: unknown) => void) => {
  const { ErrorUtils } = globalThis as unknown as {
    ErrorUtils: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };
  };
  const next = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    handler(error);
    next(error, isFatal);
  });
};
