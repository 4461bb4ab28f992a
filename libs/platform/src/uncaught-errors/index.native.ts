type Handler = (error: unknown, isFatal?: boolean) => void;

interface Runtime {
  ErrorUtils: { getGlobalHandler(): Handler; setGlobalHandler(handler: Handler): void };
  HermesInternal?: {
    enablePromiseRejectionTracker?(options: {
      allRejections: boolean;
      onUnhandled(id: number, reason: unknown): void;
    }): void;
  };
}

/** Hears of each failure that nobody else has taken care of, before the device does. */
export const onUncaughtError = (handler: (error: unknown) => void) => {
  const { ErrorUtils, HermesInternal } = globalThis as unknown as Runtime;
  const next = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    handler(error);
    next(error, isFatal);
  });
  // While one develops, React Native follows promises itself, and there is one place for that.
  if (__DEV__) return;
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => handler(reason),
  });
};
