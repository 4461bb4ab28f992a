/**
 * Values that can change without a new release. No service for them is connected, so there is
 * nothing to wait for and nothing is set.
 */
export const remoteConfig = {
  fetch: async (): Promise<void> => {},
  /** 0 for a value that isn't set. */
  getNumber: (_key: string): number => 0,
};
