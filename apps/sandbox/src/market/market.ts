import { DAY_MS, dayText } from '../figures/calendar.ts';
import { readInstruments } from './catalogue.ts';
import { TABLE_DAY } from './course.ts';
import { planDividends } from './dividends.ts';
import { exchangeRate } from './exchange-rates.ts';
import type { Instrument } from './instrument.ts';
import { createListing, firstDayOf, unitsSince } from './listing.ts';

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

export function createMarket(): Market {
  const inAYear = dayText(Math.floor(Date.now() / DAY_MS) + 365);
  const listings = new Map(
    readInstruments().map(({ facts, ...rest }) => {
      const instrument: Instrument = { ...rest, facts };
      const unitsOn = (day: number) =>
        unitsSince(instrument, day) / unitsSince(instrument, TABLE_DAY);
      instrument.dividends = planDividends(facts, firstDayOf(instrument), inAYear, unitsOn);
      return [instrument.symbol, createListing(instrument, facts)];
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
