import { decimal, toNumber } from './decimal.ts';
import type { Entry, Terms } from './entry.ts';

/** What a portfolio's own transactions tell about a price. Some things have no other. */
export interface OwnPrice {
  /** Entered as such, which weighs more than what was paid in a trade. */
  entered: boolean;
  time: number;
  value: number;
}

export function nextOwnPrice(known: OwnPrice, entry: Entry, { prices }: Terms): OwnPrice {
  const { amount, day, kind, time, transaction, units } = entry;
  const { current_price, current_price_currency, price_currency } = transaction;
  if (current_price) {
    const currency = current_price_currency ?? price_currency;
    const price = prices.exchange.convert(decimal(current_price), currency, prices.currency, day);
    return { entered: true, time, value: toNumber(price) };
  }
  const isTrade = kind.effect !== 'income' && amount > 0n && units > 0n;
  return isTrade && !known.entered
    ? { entered: false, time, value: toNumber(amount) / toNumber(units) }
    : known;
}
