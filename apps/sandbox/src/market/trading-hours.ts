import { createCalendar } from '../calendar.ts';
import { remember } from './remember.ts';

const HOUR_MS = 3_600_000;
/** The share of a day's movement between the last close and the opening. */
const CLOSED_SHARE = 0.1;

/** Days and trading hours are those of Berlin for all instruments. */
const calendar = createCalendar('Europe/Berlin');
/** Cached by hour, because converting time zones is slow. */
const dayOfHour = remember((hour) => calendar.dayOf(hour * HOUR_MS));

export interface TradingSession {
  /** The number of the trading day, without weekends. */
  number: number;
  closes: number;
  opens: number;
}

interface TradingHours {
  daysAYear: number;
  /** The number of the last trading day up to a calendar day. */
  numberOn(day: number): number;
  /** Undefined on days without trading. */
  sessionOn(day: number): TradingSession | undefined;
}

/**
 * Securities are traded on weekdays from 07:30 to 23:00. Daylight saving time begins and ends on
 * Sundays, so weekdays always have 24 hours.
 */
const weekdays: TradingHours = {
  daysAYear: 261,
  numberOn: (day) => Math.floor((day + 3) / 7) * 5 + Math.min((day + 3) % 7, 4),
  sessionOn: remember((day) => {
    const midnight = calendar.startOf(day);
    return (day + 3) % 7 < 5
      ? {
          number: weekdays.numberOn(day),
          closes: midnight + 23 * HOUR_MS,
          opens: midnight + 7.5 * HOUR_MS,
        }
      : undefined;
  }),
};

const always: TradingHours = {
  daysAYear: 365.25,
  numberOn: (day) => day,
  sessionOn: remember((day) => ({
    number: day,
    closes: calendar.startOf(day + 1),
    opens: calendar.startOf(day),
  })),
};

export function hoursOf({ category }: { category: string }): TradingHours {
  return category === 'crypto' ? always : weekdays;
}

export function dayOf(time: number): number {
  return dayOfHour(Math.floor(time / HOUR_MS));
}

export const startOfDay = calendar.startOf;

/** The last session that was opened or closed at this time. */
export function lastSession(
  hours: TradingHours,
  time: number,
  event: 'closes' | 'opens',
): TradingSession {
  return findSession(hours, time, -1, (session) => session[event] <= time);
}

/**
 * Converts a time to a number of trading days. Each session ends at a whole number. Between
 * sessions, the number hardly changes.
 */
export function positionAt(hours: TradingHours, time: number): number {
  const { closes, number, opens } = lastSession(hours, time, 'opens');
  const next = findSession(hours, time, 1, (session) => session.opens > time);
  const gap = next.opens > closes ? CLOSED_SHARE : 0;
  return time < closes
    ? number + gap + ((1 - gap) * (time - opens)) / (closes - opens)
    : number + 1 + (gap * (time - closes)) / (next.opens - closes);
}

function findSession(
  { sessionOn }: TradingHours,
  time: number,
  step: 1 | -1,
  fits: (session: TradingSession) => boolean,
): TradingSession {
  for (let day = dayOf(time); ; day += step) {
    const session = sessionOn(day);
    if (session && fits(session)) {
      return session;
    }
  }
}
