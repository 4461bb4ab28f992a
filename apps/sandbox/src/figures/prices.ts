import type { Market } from '../market/market.ts';
import { createExchange, type Exchange } from './exchange.ts';

/** Prices of past days from `first` on; NaN for missing ones. */
interface Closes {
  first: number;
  values: Float64Array;
}

export interface Quote {
  timestamp: string;
  value: number;
}

/**
 * The prices of the market in one currency. One unit of a cash account costs 1 in its own currency.
 */
export interface Prices {
  readonly currency: string;
  readonly exchange: Exchange;
  readonly market: Market;
  at(symbol: string, time: number): number | undefined;
  closeOn(symbol: string, day: number): number | undefined;
  /** The closes from `first` to the day before `end`, and possibly more. */
  closes(symbol: string, first: number, end: number): Closes;
  newest(symbol: string, now: number): Quote | undefined;
}

/** `latest` gives prices that were set by tests, which replace those of the market. */
export function createPrices(
  market: Market,
  currency: string,
  latest?: (symbol: string) => Quote | undefined,
): Prices {
  const exchange = createExchange(market);
  /**
   * Cached, because past closes don't change, and each change of a portfolio needs those of many
   * years.
   */
  const known = new Map<string, Closes>();

  function closeOn(symbol: string, day: number): number | undefined {
    const instrument = market.find(symbol);
    const close = instrument?.category === 'cash' ? 1 : market.closeOn(symbol, day);
    return close && instrument && close * exchange.rateOn(instrument.currency, currency, day);
  }

  function at(symbol: string, time: number): number | undefined {
    const moment = new Date(time);
    const instrument = market.find(symbol);
    const price = instrument?.category === 'cash' ? 1 : market.priceAt(symbol, moment);
    return price && instrument && price * market.rate(instrument.currency, currency, moment);
  }

  return {
    currency,
    exchange,
    market,
    at,
    closeOn,
    closes(symbol, first, end) {
      // The currency of a custom instrument can be corrected.
      const key = `${symbol} ${market.find(symbol)?.currency}`;
      const old = known.get(key) ?? { first, values: new Float64Array() };
      const oldEnd = old.first + old.values.length;
      if (old.first <= first && oldEnd >= end) {
        return old;
      }
      const start = Math.min(first, old.first);
      const values = new Float64Array(Math.max(end, oldEnd) - start).map(
        (_, index) =>
          old.values[start + index - old.first] ?? closeOn(symbol, start + index) ?? Number.NaN,
      );
      const closes = { first: start, values };
      known.set(key, closes);
      return closes;
    },
    newest(symbol, now) {
      const quote = latest?.(symbol);
      const value = quote ? undefined : at(symbol, now);
      return value === undefined ? quote : { timestamp: new Date(now).toISOString(), value };
    },
  };
}
