/** The allowed difference between the clocks of the device and the API. */
const CLOCK_DIFFERENCE_MS = 5 * 60_000;

/** Whether a record may have been created by a request sent at `since` or later. */
export const isMadeSince = (since: number, { created }: { created: string }): boolean =>
  Date.parse(created) > since - CLOCK_DIFFERENCE_MS;
