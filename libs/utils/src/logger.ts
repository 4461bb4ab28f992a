type LogImplementation = {
  error(error: unknown, context?: Record<string, unknown>): void;
  warn(message: string): void;
  debug(message: string, data?: Record<string, unknown>): void;
};

let implementation: LogImplementation = console;

/** A report is sent and forgotten: whatever happens inside must not reach the caller. */
const forget = (report: () => void) => {
  try {
    report();
  } catch {
    // There is nobody left to tell.
  }
};

/** Where every part of the system reports to. Until `use` has bound a service, that is the console. */
export const Logger = {
  use(next: LogImplementation) {
    implementation = next;
  },
  error(error: unknown, context?: Record<string, unknown>) {
    forget(() => (context ? implementation.error(error, context) : implementation.error(error)));
  },
  warn(message: string) {
    forget(() => implementation.warn(message));
  },
  debug(message: string, data?: Record<string, unknown>) {
    forget(() => (data ? implementation.debug(message, data) : implementation.debug(message)));
  },
};
