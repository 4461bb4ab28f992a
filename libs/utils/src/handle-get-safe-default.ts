type Unhandled<T> = {
  switchValue: unknown;
  safeDefault: T;
  logger: { warn(message: string): void };
  contextDescription: string;
};

/** For the last branch of a switch: tells that a value came which nobody thought of, and goes on. */
export const handleGetSafeDefault = <T>({
  switchValue,
  safeDefault,
  logger,
  contextDescription,
}: Unhandled<T>): T => {
  logger.warn(`Unexpected value "${switchValue}" in ${contextDescription}`);
  return safeDefault;
};
