import { DAY_MS, dayNumber } from '../calendar.ts';
import type { Instrument } from '../market/instrument.ts';
import { firstDayOf, isTradedAllDay } from '../market/listing.ts';
import type { Market } from '../market/market.ts';
import { BASELINES } from '../market/periods.ts';
import { type Price, priceOf } from '../market/prices.ts';
import {
  dayOf,
  hoursOf,
  lastSession,
  startOfDay,
  type TradingSession,
} from '../market/trading-hours.ts';

const SECOND_MS = 1000;
const MINUTE_MS = 60 * SECOND_MS;
/** The steps between prices for each length of time. Longer periods have one row for each close. */
const STEPS: [mostDays: number, step: number][] = [
  [1, 5 * MINUTE_MS],
  [8, 30 * MINUTE_MS],
  [45, 240 * MINUTE_MS],
];
/** Longer periods only have the last close of each week. */
const MOST_DAILY_ROWS = 800;

/**
 * Prices from the last close before the period until now. "intraday" only contains the current
 * session or the last one. Empty for unknown periods, and for "intraday" of instruments with one
 * price a day.
 */
export function readTimeSeries(
  market: Market,
  instrument: Instrument,
  currency: string,
  period: string,
  now: number,
): Price[] {
  const hours = hoursOf(instrument);
  const isAllDay = isTradedAllDay(instrument);
  const isIntraday = period === 'intraday';
  const current = lastSession(hours, now, 'opens');
  const today = isIntraday ? dayOf(current.opens) : dayOf(now);
  const baseline = BASELINES.get(period)?.(today);
  if (baseline === undefined || (isIntraday && !isAllDay)) {
    return [];
  }

  const before = Math.max(baseline, dayNumber(firstDayOf(instrument)));
  const step = isAllDay ? STEPS.find(([most]) => today - before <= most)?.[1] : undefined;
  const isWeekly = today - before > MOST_DAILY_ROWS;
  const sessions = Array.from({ length: today - before }, (_, index) => before + 1 + index)
    .filter((day) => !isWeekly || isFriday(day))
    .flatMap((day) => hours.sessionOn(day) ?? []);
  const times = [
    ...(isIntraday ? [] : [lastSession(hours, startOfDay(before + 1), 'closes').closes]),
    ...sessions.flatMap((session) => rowTimes(session, step)),
  ];
  const isOpen = isAllDay && now < current.closes;
  // Prices of the last second would have the same time as the newest row.
  const past = new Set(times.filter((time) => time <= (isOpen ? now - SECOND_MS : now)));
  return [...past, ...(isOpen ? [now] : [])].flatMap((time) => {
    const price = priceOf(market, instrument, currency, time, now);
    if (!price || step || time !== startOfDay(dayOf(time))) {
      return price ?? [];
    }
    // A coin's day ends at midnight, which already has the next date.
    return { ...price, timestamp: new Date(time - SECOND_MS).toISOString() };
  });
}

/** Removes prices that are less than this number of minutes apart. The newest one stays. */
export function thinOut(prices: Price[], minutes: number): Price[] {
  let next = Number.NEGATIVE_INFINITY;
  return prices.filter(({ timestamp }, index) => {
    const time = Date.parse(timestamp);
    const isKept = time >= next || index === prices.length - 1;
    if (isKept) {
      next = time + minutes * MINUTE_MS;
    }
    return isKept;
  });
}

function rowTimes({ closes, opens }: TradingSession, step?: number): number[] {
  const count = step ? Math.ceil((closes - opens) / step) : 0;
  return [...Array.from({ length: count }, (_, index) => opens + index * (step ?? 0)), closes];
}

function isFriday(day: number): boolean {
  return new Date(day * DAY_MS).getUTCDay() === 5;
}
