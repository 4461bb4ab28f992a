/** The device's time zone by its name: "Europe/Berlin". */
export const getUserTimezone = (): string => new Intl.DateTimeFormat().resolvedOptions().timeZone;
