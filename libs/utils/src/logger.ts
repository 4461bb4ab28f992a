type LogImplementation = {
  error(error: unknown, context?: Record<string, unknown>): void;
  warn(message: string): void;
  debug(message: string, data?: Record<string, unknown>): void;
};

let implementation: LogImplementation = console;

/** Logging must not fail in the code that calls it. */
const ignoreErrors = (log: () => void) => {
  try {
    log();
  } catch {
    // An error of the logger itself can't be logged.
  }
};

/** Writes errors and messages to the service set with `use`, before that to the console. */
export const Logger = {
  use(next: LogImplementation) {
    implementation = next;
  },
  error(error: unknown, context?: Record<string, unknown>) {
    ignoreErrors(() =>
      context ? implementation.error(error, context) : implementation.error(error),
    );
  },
  warn(message: string) {
    ignoreErrors(() => implementation.warn(message));
  },
  debug(message: string, data?: Record<string, unknown>) {
    ignoreErrors(() =>
      data ? implementation.debug(message, data) : implementation.debug(message),
    );
  },
};
