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
 * handler. That one may end the application, and then the phone's report of the crash contains the
 * error's texts, which `withoutSecrets` changes first.
 */
export const onUncaughtError = (
  handler: (error: unknown) => void,
  withoutSecrets: (text: string) => string,
) => {
  const { ErrorUtils, HermesInternal } = globalThis as unknown as Runtime;
  const next = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((error, isFatal) => {
    handler(error);
    if (error instanceof Error && !__DEV__) {
      // Doesn't throw, even if the error is frozen.
      Reflect.set(error, 'message', withoutSecrets(error.message));
      Reflect.set(error, 'stack', withoutSecrets(error.stack ?? ''));
    }
    next(error, isFatal);
  });
  // In development, React Native has set its own tracker already, and there can be only one.
  if (__DEV__) return;
  HermesInternal?.enablePromiseRejectionTracker?.({
    allRejections: true,
    onUnhandled: (_id, reason) => handler(reason),
  });
};
