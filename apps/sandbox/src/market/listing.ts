import { dayNumber, dayText } from '../calendar.ts';
import { createCourse, TABLE_DAY } from './course.ts';
import type { Facts, Instrument } from './instrument.ts';
import { dayOf, hoursOf, lastSession, positionAt } from './trading-hours.ts';
import { seedOf } from './walk.ts';

/** Older prices aren't known. */
const FIRST_DAY = '2010-01-04';
/** How long a price stands while there is trading, and else. */
const STEP_MS = 1000;
const STEP_WHILE_CLOSED_MS = 30_000;

/** The prices of one instrument, in its own currency and as units were counted at the time. */
export interface Listing {
  instrument: Instrument;
  closeOn(day: number): number | undefined;
  priceAt(time: number): number | undefined;
}

export function createListing(instrument: Instrument, facts: Facts): Listing {
  const { category, symbol } = instrument;
  const hours = hoursOf(instrument);
  const course = createCourse({ ...facts, category });
  const price = Number(facts.price) / unitsSince(instrument, TABLE_DAY);
  const firstDay = dayNumber(firstDayOf(instrument));
  /** So that not everything changes at the same moment. */
  const delay = (seedOf(symbol) % 100) / 100;

  const priceOn = (day: number, position: number) =>
    round(price * course(position) * unitsSince(instrument, day));

  return {
    instrument,
    closeOn: (day) => (day < firstDay ? undefined : priceOn(day, hours.numberOn(day) + 1)),
    priceAt(time) {
      const day = dayOf(time);
      if (day < firstDay) {
        return undefined;
      }
      if (!isTradedAllDay(instrument)) {
        return priceOn(day, lastSession(hours, time, 'closes').number + 1);
      }
      const isOpen = time < lastSession(hours, time, 'opens').closes;
      const step = isOpen ? STEP_MS : STEP_WHILE_CLOSED_MS;
      return priceOn(day, positionAt(hours, Math.floor(time / step + delay) * step));
    },
  };
}

export function firstDayOf({ facts }: Instrument): string {
  return facts?.listed && facts.listed > FIRST_DAY ? facts.listed : FIRST_DAY;
}

/** Funds have no other price than that of the last close. */
export function isTradedAllDay({ category }: Instrument): boolean {
  return category !== 'mutual_fund';
}

/** How many of today's units one unit of that day has become by later splits. */
export function unitsSince({ splits }: Instrument, day: number): number {
  const date = dayText(day);
  return splits.reduce(
    (units, { ratio, start_date }) => (start_date > date ? units * ratio : units),
    1,
  );
}

/** Five digits, but never less than hundredths. */
function round(price: number): number {
  const parts = 10 ** Math.max(2, 4 - Math.floor(Math.log10(price)));
  return Math.round(price * parts) / parts;
}
