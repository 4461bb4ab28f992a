/*
 * Answers price queries by ISIN or symbol: the last close, the price at a moment and a series over
 * a period. Each operation looks up the instrument first and takes the current time from the
 * shared clock. An unknown instrument gives undefined, or an empty list for a series.
 */
import { fail } from '../api/errors.ts';
import type { Subject } from '../api/subject.ts';
import { lastClose, priceOf } from '../market/prices.ts';
import { readTimeSeries } from './time-series.ts';

/** Requests can be this much in the future, because clocks of devices differ. */
const CLOCK_TOLERANCE_MS = 5 * 60_000;

interface Wanted {
  currency: string;
  isin: string;
}

export const priceOperations: Subject = {
  open: {
    getEODValue({ currency, isin }: Wanted, { clock, market }) {
      const instrument = market.find(isin);
      return instrument && lastClose(market, instrument, currency, clock.now());
    },
    getPriceAt(
      { currency, symbol, timestamp }: { currency: string; symbol: string; timestamp: string },
      { clock, market },
    ) {
      const time = Date.parse(timestamp);
      if (Number.isNaN(time)) {
        fail(400, `${timestamp} is no time.`);
      }
      const now = clock.now().getTime();
      // Times outside this range find no instrument and give undefined, whereas unreadable ones
      // fail with 400.
      const isKnown = time > 0 && time <= now + CLOCK_TOLERANCE_MS;
      const instrument = isKnown ? market.find(symbol) : undefined;
      // A time three minutes ahead is within the tolerance and is read as now; one six minutes
      // ahead has already been ruled out.
      return instrument && priceOf(market, instrument, currency, Math.min(time, now));
    },
    timeSeries({ currency, isin, period }: Wanted & { period: string }, { clock, market }) {
      const instrument = market.find(isin);
      const now = clock.now().getTime();
      return instrument ? readTimeSeries(market, instrument, currency, period, now) : [];
    },
  },
};
