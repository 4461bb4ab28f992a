/** Calls the handler for errors and rejections that no code catches. */
export const onUncaughtError = (
  handler: (error: unknown) => void,
  _withoutSecrets: (text: string) => string,
) => {
  addEventListener('error', ({ error, message }) => handler(error ?? message));
  addEventListener('unhandledrejection', ({ reason }) => handler(reason));
};
