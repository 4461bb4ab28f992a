/*
 * Reads the intraday and the yearly series of an instrument at the current time and reduces each
 * to its highest and lowest price.
 */
import type { Instrument } from '../market/instrument.ts';
import type { Price } from '../market/prices.ts';
import type { Services } from '../services.ts';
import { readTimeSeries } from './time-series.ts';

/** The lowest and the highest price of today and of a year. */
export function readPriceRange(
  instrument: Instrument,
  currency: string,
  { clock, market }: Services,
) {
  const [today = [], year = []] = ['intraday', 'year'].map((period) =>
    readTimeSeries(market, instrument, currency, period, clock.now().getTime()),
  );
  // The year's series can have just closes, so today's finer prices are added. Otherwise today's
  // high could lie above the year's.
  return { currency, periods: { intraday: spanOf(today), year: spanOf([...year, ...today]) } };
}

function spanOf(prices: Price[]) {
  const values = prices.map(({ value }) => value);
  // Without prices, Math.max would give -Infinity, so an empty series has no span.
  return values.length > 0 ? { high: Math.max(...values), low: Math.min(...values) } : undefined;
}
