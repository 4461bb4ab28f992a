/** So much may lie between the clocks of a device and of the API. */
const CLOCKS_MS = 5 * 60_000;

/** Whether something may come of a request that this device has sent at `since` or later. */
export const isMadeSince = (since: number, { created }: { created: string }): boolean =>
  Date.parse(created) > since - CLOCKS_MS;
