type Settled<Value> =
  | { status: 'fulfilled'; value?: Value; reason?: undefined }
  | { status: 'rejected'; value: Partial<Value>; reason: unknown };

/**
 * Waits for all promises. The value of a failed one is an empty object, so it can be read like the
 * others.
 */
export const allSettled = async <Value>(
  promises: readonly (Promise<Value> | Value | null | undefined)[],
): Promise<Settled<Value>[]> => {
  const outcomes = await Promise.allSettled(promises.map((promise) => promise ?? undefined));
  return outcomes.map((outcome) =>
    outcome.status === 'rejected' ? { ...outcome, value: {} } : outcome,
  );
};
