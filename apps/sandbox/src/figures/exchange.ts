import { DAY_MS } from '../calendar.ts';
import type { Market } from '../market/market.ts';
import { type Decimal, decimal, times } from './decimal.ts';

/** Converts money at the rate of a day. */
export interface Exchange {
  convert(amount: Decimal, from: string, to: string, day: number): Decimal;
  rateOn(from: string, to: string, day: number): number;
}

export function createExchange(market: Market): Exchange {
  /** Noon in Greenwich, when the date is the same nearly everywhere. */
  const rateOn = (from: string, to: string, day: number) =>
    market.rate(from, to, new Date((day + 0.5) * DAY_MS));

  return {
    convert: (amount, from, to, day) =>
      from === to ? amount : times(amount, decimal(rateOn(from, to, day))),
    rateOn,
  };
}
