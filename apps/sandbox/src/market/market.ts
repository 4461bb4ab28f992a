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
 * What can be bought and at what price. Everything is computed from a seed, so that every run
 * sees the same market. Prices are in the instrument's own currency; days are those of calendars.
 */
export interface Market {
  readonly instruments: readonly Instrument[];
  /** By symbol, which for securities is the ISIN. */
  find(symbol: string): Instrument | undefined;
  /** What one unit cost at that moment, as it was counted then; while closed it hardly moves. */
  priceAt(symbol: string, time: Date): number | undefined;
  /** The last close on or before that day, as units were counted then. */
  closeOn(symbol: string, day: number): number | undefined;
  /** How many of today's units one unit of that day has become by later splits; 1 without any. */
  unitsSince(symbol: string, day: number): number;
  /** How much of `to` one unit of `from` buys. */
  rate(from: string, to: string, time: Date): number;
}

/** The clock says how far dividends are known: to a year from now. */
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
