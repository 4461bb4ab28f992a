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

/** The price of one unit, as it is counted now, at a time until now. */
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
  // The last moment of a day belongs to it, also where the market closes at midnight.
  const rate = isMoney(instrument) ? market.rate(own, currency, new Date(time - 1)) : 1;
  // Charts take equal distances between points for granted, so fractions of a second are cut.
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
 * What the price is compared with: the close before the session that is going on, or was the last
 * one. What has one price a day is compared with that.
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
