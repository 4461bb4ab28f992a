type Unhandled<T> = {
  switchValue: unknown;
  safeDefault: T;
  logger: { warn(message: string): void };
  contextDescription: string;
};

/**
 * For the `default` of a switch: logs a warning about an unexpected value, and returns the
 * fallback.
 */
export const handleGetSafeDefault = <T>({
  switchValue,
  safeDefault,
  logger,
  contextDescription,
}: Unhandled<T>): T => {
  logger.warn(`Unexpected value "${switchValue}" in ${contextDescription}`);
  return safeDefault;
};
