export const DAY_MS = 86_400_000;

/** Calendar days of one time zone, numbered from 1970-01-01 on. */
export interface Calendar {
  dayOf(time: number): number;
  /** The last second of a day. */
  endOf(day: number): number;
  startOf(day: number): number;
}

export function createCalendar(timeZone: string): Calendar {
  // The Swedish format of dates is that of ISO.
  const format = new Intl.DateTimeFormat('sv', {
    timeZone,
    dateStyle: 'short',
    timeStyle: 'medium',
  });
  const clockTime = (time: number) => Date.parse(`${format.format(time).replace(' ', 'T')}Z`);
  const starts = new Map<number, number>();

  function startOf(day: number): number {
    let start = starts.get(day);
    if (start === undefined) {
      const guess = 2 * day * DAY_MS - clockTime(day * DAY_MS);
      // The time zone's offset can change between the estimate and midnight.
      start = guess + day * DAY_MS - clockTime(guess);
      starts.set(day, start);
    }
    return start;
  }

  return {
    dayOf: (time) => Math.floor(clockTime(time) / DAY_MS),
    endOf: (day) => startOf(day + 1) - 1000,
    startOf,
  };
}

/** Cached, because computing a portfolio needs the same days many times. */
const dayTexts = new Map<number, string>();

export function dayText(day: number): string {
  const text = dayTexts.get(day) ?? new Date(day * DAY_MS).toISOString().slice(0, 10);
  dayTexts.set(day, text);
  return text;
}

export function dayNumber(text: string): number {
  return Date.parse(text.slice(0, 10)) / DAY_MS;
}

/** The day itself, or the Monday after a weekend. */
export function workdayFrom(day: number): number {
  const weekday = (day + 3) % 7;
  return weekday < 5 ? day : day + 7 - weekday;
}

/** The same date some months later, or the last day of a shorter month. */
export function addMonths(day: number, months: number): number {
  const date = new Date(day * DAY_MS);
  const target = new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + months + 1, 0));
  target.setUTCDate(Math.min(date.getUTCDate(), target.getUTCDate()));
  return target.getTime() / DAY_MS;
}
