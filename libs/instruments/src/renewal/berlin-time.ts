export const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** A Sunday at 01:00 UTC: if clocks in Berlin change in a week, then at this moment. */
const SUNDAY = Date.UTC(2024, 2, 31, 1);
let hourFormat: Intl.DateTimeFormat | undefined;
/** By week, because asking for the time of another zone is slow. */
const offsets = new Map<number, number>();

/** How far the clocks in Berlin are ahead of UTC. */
const getOffset = (time: number) => {
  const week = Math.floor((time - SUNDAY) / (7 * DAY));
  let offset = offsets.get(week);
  if (offset === undefined) {
    // Made when it is first needed: that takes a slow phone as long as a screen.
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

/** The number of the day in Berlin. */
export const getBerlinDay = (time: number) => Math.floor((time + getOffset(time)) / DAY);

/** When clocks in Berlin show this hour and minute, on the day of another moment; seconds stay. */
export const setBerlinTime = (time: number, hour: number, minute: number) => {
  const clock = getBerlinDay(time) * DAY + hour * HOUR + minute * MINUTE + (time % MINUTE);
  // The clocks may change between the two moments.
  return clock - getOffset(clock - getOffset(time));
};

/** With the zone's offset, and without fractions of a second. */
export const formatBerlinTime = (time: number) => {
  const offset = getOffset(time);
  return `${new Date(time + offset).toISOString().slice(0, 19)}+0${offset / HOUR}:00`;
};
