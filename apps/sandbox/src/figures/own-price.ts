import { toNumber } from './decimal.ts';
import type { Entry, Terms } from './entry.ts';

/**
 * The price of an instrument from the portfolio's own transactions, for those without a market
 * price.
 */
export interface OwnPrice {
  time: number;
  /** The value that the owner has entered, which replaces the price of the last trade. */
  told?: Told;
  /** The price of the last trade. */
  value: number;
}

/** The entered value and its day. Until then, the price changes evenly from the purchase price. */
interface Told {
  currency: string;
  from: { day: number; value: number };
  until: { day: number; value: number };
}

/** The value of one unit on a day. An entered value is converted at the rate of that day. */
export function ownPriceOn({ told, value }: OwnPrice, day: number, { prices }: Terms): number {
  if (!told) {
    return value;
  }
  const { currency, from, until } = told;
  // At least one day, because the purchase and the entered value can be of the same day.
  const days = Math.max(until.day - from.day, 1);
  const share = day < until.day ? Math.max(day - from.day, 0) / days : 1;
  const worth = from.value + (until.value - from.value) * share;
  return worth * prices.exchange.rateOn(currency, prices.currency, day);
}

export function nextOwnPrice(known: OwnPrice, entry: Entry, terms: Terms): OwnPrice {
  const { amount, day, kind, time, transaction, units } = entry;
  const { current_price, current_price_currency, current_price_time, price_currency } = transaction;
  const isTrade = kind.effect !== 'income' && amount > 0n && units > 0n;
  const paid = isTrade ? { time, value: toNumber(amount) / toNumber(units) } : undefined;
  if (current_price) {
    const { calendar, prices, today } = terms;
    const told = current_price_time ? calendar.dayOf(Date.parse(current_price_time)) : today;
    if (told < (known.told?.until.day ?? told)) {
      return known;
    }
    const currency = current_price_currency ?? price_currency;
    const value = paid?.value ?? ownPriceOn(known, day, terms);
    return {
      time,
      told: {
        currency,
        from: { day, value: value / prices.exchange.rateOn(currency, prices.currency, day) },
        until: { day: told, value: Number(current_price) },
      },
      value,
    };
  }
  return paid && !known.told ? paid : known;
}

export function splitOwnPrice({ told, ...price }: OwnPrice, ratio: number): OwnPrice {
  const split = <Known extends { value: number }>(one: Known) => ({
    ...one,
    value: one.value / ratio,
  });
  return {
    ...split(price),
    ...(told && { told: { ...told, from: split(told.from), until: split(told.until) } }),
  };
}
