/** The name of the device's time zone, such as "Europe/Berlin". */
export const getUserTimezone = (): string => new Intl.DateTimeFormat().resolvedOptions().timeZone;
