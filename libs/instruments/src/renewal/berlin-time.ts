export const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/**
 * A Sunday at 01:00 UTC. Daylight saving time in Berlin always starts and ends at this time of the
 * week.
 */
const SUNDAY = Date.UTC(2024, 2, 31, 1);
let hourFormat: Intl.DateTimeFormat | undefined;
/** Cached by week, because reading the time of another time zone is slow. */
const offsets = new Map<number, number>();

/** The offset of Berlin from UTC in milliseconds. */
const getOffset = (time: number) => {
  const week = Math.floor((time - SUNDAY) / (7 * DAY));
  let offset = offsets.get(week);
  if (offset === undefined) {
    // Created only when it's needed, because that is slow on some phones.
    hourFormat ??= new Intl.DateTimeFormat('en', {
      timeZone: 'Europe/Berlin',
      hour: 'numeric',
      hourCycle: 'h23',
    });
    const hours = Number(hourFormat.format(time)) - new Date(time).getUTCHours();
    offset = ((hours + 24) % 24) * HOUR;
    offsets.set(week, offset);
  }
  return offset;
};

/** The number of days since 1970 in Berlin. */
export const getBerlinDay = (time: number) => Math.floor((time + getOffset(time)) / DAY);

/**
 * The time at which clocks in Berlin show this hour and minute, on the same day as `time`. Seconds
 * are kept.
 */
export const setBerlinTime = (time: number, hour: number, minute: number) => {
  const clock = getBerlinDay(time) * DAY + hour * HOUR + minute * MINUTE + (time % MINUTE);
  // Daylight saving time may start or end between the two times.
  return clock - getOffset(clock - getOffset(time));
};

/** An ISO time with the offset of the time zone, without fractions of a second. */
export const formatBerlinTime = (time: number) => {
  const offset = getOffset(time);
  return `${new Date(time + offset).toISOString().slice(0, 19)}+0${offset / HOUR}:00`;
};
