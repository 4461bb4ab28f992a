import { isCurrency } from './exchange-rates.ts';
import type { Instrument } from './instrument.ts';
import { isTradedAllDay } from './listing.ts';
import type { Market } from './market.ts';
import { dayOf, hoursOf, lastSession } from './trading-hours.ts';

export interface Price {
  currency: string;
  timestamp: string;
  value: number;
}

/** The price at a time, for one of today's units. */
export function priceOf(
  market: Market,
  instrument: Instrument,
  currency: string,
  time: number,
  now = time,
): Price | undefined {
  const { currency: own, symbol } = instrument;
  const price = market.priceAt(symbol, new Date(time));
  if (price === undefined || !isCurrency(currency)) {
    return undefined;
  }
  const [then, today] = [time, now].map((moment) => market.unitsSince(symbol, dayOf(moment)));
  // Uses the rate of the same day, also for markets that close at midnight.
  const rate = isMoney(instrument) ? market.rate(own, currency, new Date(time - 1)) : 1;
  // Without fractions of a second, because charts expect equal distances between points.
  const timestamp = new Date(Math.floor(time / 1000) * 1000).toISOString();
  return { currency, timestamp, value: (price * rate * (today ?? 1)) / (then ?? 1) };
}

/** An index counts points, which are the same in every currency. */
export function isMoney({ category }: Instrument): boolean {
  return category !== 'index';
}

export function newestPrice(market: Market, instrument: Instrument, currency: string, now: Date) {
  const time = now.getTime();
  return isTradedAllDay(instrument)
    ? priceOf(market, instrument, currency, time)
    : priceOf(market, instrument, currency, lastCloseTime(instrument, time), time);
}

/**
 * The close before the current or last session, with which the price is compared. For instruments
 * with one price a day, the last close.
 */
export function lastClose(market: Market, instrument: Instrument, currency: string, now: Date) {
  const time = now.getTime();
  const end = isTradedAllDay(instrument)
    ? lastSession(hoursOf(instrument), time, 'opens').opens
    : time;
  return priceOf(market, instrument, currency, lastCloseTime(instrument, end), time);
}

function lastCloseTime(instrument: Instrument, time: number): number {
  return lastSession(hoursOf(instrument), time, 'closes').closes;
}
