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

/**
 * Calls the handler for errors and rejections that no code catches, before the system's own
 * handler.
 */
export const onUncaughtError = (handler: (error: unknown) => void) => {
  const { ErrorUtils, HermesInternal } = globalThis as unknown as Runtime;
  const next = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    handler(error);
    next(error, isFatal);
  });
  // In development, React Native has set its own tracker already, and there can be only one.
  if (__DEV__) return;
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => handler(reason),
  });
};
