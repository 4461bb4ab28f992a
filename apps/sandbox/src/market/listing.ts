import { dayNumber, dayText } from '../calendar.ts';
import { createCourse, TABLE_DAY } from './course.ts';
import type { Facts, Instrument } from './instrument.ts';
import { dayOf, hoursOf, lastSession, positionAt } from './trading-hours.ts';
import { seedOf } from './walk.ts';

/** There are no older prices. */
const FIRST_DAY = '2010-01-04';
/** The time between two prices during the session, and outside of it. */
const STEP_MS = 1000;
const STEP_WHILE_CLOSED_MS = 30_000;

/** The prices of one instrument, in its own currency and in the units of the time. */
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
  /** A delay, so that not all prices change at the same time. */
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

/** Whether there are prices during the day. Funds only have one for each close. */
export function isTradedAllDay({ category }: Instrument): boolean {
  return category !== 'mutual_fund';
}

/** The number of today's units for one unit of that day. */
export function unitsSince({ splits }: Instrument, day: number): number {
  const date = dayText(day);
  return splits.reduce(
    (units, { ratio, start_date }) => (start_date > date ? units * ratio : units),
    1,
  );
}

/** Rounds to five digits, but at least to hundredths. */
function round(price: number): number {
  const parts = 10 ** Math.max(2, 4 - Math.floor(Math.log10(price)));
  return Math.round(price * parts) / parts;
}
