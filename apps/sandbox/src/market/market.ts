import { type Clock, createClock } from '../clock.ts';
import { readInstruments } from './catalogue.ts';
import { TABLE_DAY } from './course.ts';
import { planDividends } from './dividends.ts';
import { exchangeRate } from './exchange-rates.ts';
import type { Instrument } from './instrument.ts';
import { createListing, firstDayOf, unitsSince } from './listing.ts';
import { remember } from './remember.ts';
import { dayOf } from './trading-hours.ts';

/**
 * All instruments and their prices. Everything is computed from a seed, so that each run has the
 * same market. Prices are in the instrument's own currency; days are calendar days.
 */
export interface Market {
  readonly instruments: readonly Instrument[];
  /** Finds an instrument by its symbol, which is the ISIN for securities. */
  find(symbol: string): Instrument | undefined;
  /**
   * The price of one unit at a time, in the units of that time. Outside of sessions, it hardly
   * changes.
   */
  priceAt(symbol: string, time: Date): number | undefined;
  /** The last close on or before a day, in the units of that day. */
  closeOn(symbol: string, day: number): number | undefined;
  /** The number of today's units for one unit of that day; 1 without splits. */
  unitsSince(symbol: string, day: number): number;
  /** The value of one unit of `from` in `to`. */
  rate(from: string, to: string, time: Date): number;
}

/** The clock is needed for dividends, which are known for one year from now. */
export function createMarket(clock: Clock = createClock()): Market {
  const listings = new Map(
    readInstruments().map((known) => {
      const unitsOn = (day: number) => unitsSince(known, day) / unitsSince(known, TABLE_DAY);
      const dividendsOn = remember((today) =>
        planDividends(known.facts, firstDayOf(known), today, unitsOn),
      );
      const instrument: Instrument = {
        ...known,
        get dividends() {
          return dividendsOn(dayOf(clock.now().getTime()));
        },
      };
      return [instrument.symbol, createListing(instrument, known.facts)];
    }),
  );
  return {
    instruments: [...listings.values()].map(({ instrument }) => instrument),
    find: (symbol) => listings.get(symbol)?.instrument,
    priceAt: (symbol, time) => listings.get(symbol)?.priceAt(time.getTime()),
    closeOn: (symbol, day) => listings.get(symbol)?.closeOn(day),
    unitsSince(symbol, day) {
      const instrument = listings.get(symbol)?.instrument;
      return instrument ? unitsSince(instrument, day) : 1;
    },
    rate: exchangeRate,
  };
}
