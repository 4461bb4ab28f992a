import { toNumber } from './decimal.ts';
import type { Entry, Terms } from './entry.ts';
import { countUnits } from './unit-count.ts';

/**
 * The price of an instrument from the portfolio's own transactions, for those without a market
 * price.
 */
export interface OwnPrice {
  /** Known prices in the order of their days. Without them, the price stays that of the last trade. */
  course?: { currency: string; points: readonly Point[] };
  /**
   * Set before the first purchase, and if all units were sold in the end. A value that the owner
   * has entered since then counts for units that are bought later.
   */
  sold?: { told?: Told | undefined };
  time: number;
  /** The price of the last trade. */
  value: number;
}

interface Point {
  day: number;
  value: number;
}

/** A price in its own currency. */
interface Told extends Point {
  currency: string;
}

export function hasOwnPrice(symbol: string, { prices, today }: Terms): boolean {
  return prices.closeOn(symbol, today) === undefined;
}

/**
 * The value of one unit on a day. From one known price to the next, it changes evenly. It is
 * converted at the rate of that day.
 */
export function ownPriceOn({ course, value }: OwnPrice, day: number, terms: Terms): number {
  if (!course) {
    return value;
  }
  const { currency, points } = course;
  const last = points.findLastIndex((point) => point.day <= day);
  const [from = { day, value }, until = from] = points.slice(Math.max(last, 0));
  const share = Math.max(day - from.day, 0) / (until.day - from.day || 1);
  const worth = from.value + (until.value - from.value) * share;
  return worth * terms.prices.exchange.rateOn(currency, terms.prices.currency, day);
}

export function nextOwnPrice(known: OwnPrice, entry: Entry, terms: Terms): OwnPrice {
  const { day, kind, time } = entry;
  const { sold } = known;
  const own = toldIn(entry, terms);
  const since = sold?.told;
  // The newest value counts, also if it was entered for an earlier purchase.
  const told = since && since.day >= day && since.day > (own?.day ?? 0) ? since : own;
  // What isn't held has no other value until it is bought.
  if (sold && kind.effect === 'income') {
    return { ...known, sold: { told } };
  }
  const course = sold ? undefined : known.course;
  const paid = priceIn(entry, terms);
  const value = paid?.value ?? ownPriceOn(known, day, terms);
  if (!told) {
    return (paid || sold) && !course ? { time, value } : known;
  }
  if (told.day < (course?.points.at(-1)?.day ?? told.day)) {
    return known;
  }
  const { currency } = told;
  const from = { currency: terms.prices.currency, day, value };
  return { course: { currency, points: convert([from, told], currency, terms) }, time, value };
}

/**
 * The price of units that were all sold in the end, for each of their entries. It passes through the
 * prices of all trades and the values that were entered before the sale.
 */
export function listSoldPrices(entries: readonly Entry[], terms: Terms): Map<Entry, OwnPrice> {
  const prices = new Map<Entry, OwnPrice>();
  const told: Told[] = [];
  const count = countUnits();
  let held: Entry[] = [];
  for (const entry of entries) {
    held.push(entry);
    if (count.book(entry) <= 0n && entry.kind.effect === 'sell') {
      told.push(...held.flatMap((one) => toldIn(one, terms) ?? []));
      told.sort(byDay);
      const trades = held.flatMap((one) => priceIn(one, terms) ?? []);
      const [first = entry] = trades;
      const known = told.filter(({ day }) => day >= first.day && day < entry.day);
      const points = [...trades, ...known].sort(byDay);
      const currency = entry.transaction.price_currency;
      const price = {
        course: { currency, points: convert(points, currency, terms) },
        sold: { told: told.findLast(({ day }) => day >= entry.day) },
        time: entry.time,
        value: trades.at(-1)?.value ?? 0,
      };
      for (const one of held) {
        prices.set(one, price);
      }
      held = [];
    }
  }
  return prices;
}

function byDay(one: Point, other: Point): number {
  return one.day - other.day;
}

/** The price of one unit in a trade. */
function priceIn({ amount, day, kind, units }: Entry, { prices }: Terms): Told | undefined {
  return kind.effect !== 'income' && amount > 0n && units > 0n
    ? { currency: prices.currency, day, value: toNumber(amount) / toNumber(units) }
    : undefined;
}

/** The value that the owner has entered. */
function toldIn({ transaction }: Entry, { calendar, today }: Terms): Told | undefined {
  const { current_price, current_price_currency, current_price_time, price_currency } = transaction;
  return current_price
    ? {
        currency: current_price_currency ?? price_currency,
        day: current_price_time ? calendar.dayOf(Date.parse(current_price_time)) : today,
        value: Number(current_price),
      }
    : undefined;
}

/** Converts prices to one currency, at the rates of their days. */
function convert(prices: readonly Told[], to: string, terms: Terms): Point[] {
  return prices.map(({ currency, day, value }) => ({
    day,
    value: value * terms.prices.exchange.rateOn(currency, to, day),
  }));
}

export function splitOwnPrice({ course, ...price }: OwnPrice, ratio: number): OwnPrice {
  const split = <Known extends { value: number }>(one: Known) => ({
    ...one,
    value: one.value / ratio,
  });
  return {
    ...split(price),
    ...(course && { course: { ...course, points: course.points.map(split) } }),
  };
}
