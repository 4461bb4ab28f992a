import { type Decimal, decimal, times, toNumber } from './decimal.ts';
import type { Entry, Terms } from './entry.ts';
import { type Holding, moveUnits, splitUnits } from './holding.ts';
import {
  hasOwnPrice,
  listSoldPrices,
  nextOwnPrice,
  type OwnPrice,
  ownPriceOn,
  splitOwnPrice,
} from './own-price.ts';
import { splitsBetween } from './splits.ts';
import { addTotals, createTotals, type Totals, totalsOf } from './totals.ts';

/** The position of one portfolio in one instrument until today. */
export interface Position extends Holding {
  symbol: string;
  /** Null while any units are held. */
  closed: string | null;
  /** The value at the last close, changed by today's purchases and sales. */
  dayBase: number;
  /** The last close of one unit, in today's units. */
  eod: number;
  opened: string;
  originalCurrency: string;
  ownPrice: OwnPrice;
  realizedPurchasePrice: Decimal;
  realizedSellingPrice: Decimal;
  /** The changes of the units, for each portfolio that holds some. */
  timelines: Step[][];
  totals: Totals;
  trades: number;
}

/** The number of units from a time on; at least 0. */
export interface Step {
  day: number;
  ownPrice: OwnPrice;
  time: number;
  units: number;
}

/** Applies the entries of one instrument until today, and passes the result of each to `report`. */
export function workOutPosition(
  entries: readonly Entry[],
  terms: Terms,
  report: (entry: Entry, totals: Totals) => void,
): Position | undefined {
  const { calendar, prices, today } = terms;
  const past = entries.filter(({ day }) => day <= today);
  const [first] = past;
  if (!first) {
    return undefined;
  }
  const instrument = prices.market.find(first.transaction.isin);
  let splits = splitsBetween(instrument?.splits, first.day, today);
  const position: Position = {
    symbol: first.transaction.isin,
    closed: null,
    dayBase: 0,
    eod: 0,
    opened: '',
    originalCurrency: instrument?.currency ?? first.transaction.price_currency,
    ownPrice: { sold: {}, time: first.time, value: 0 },
    purchasePrice: 0n,
    realizedPurchasePrice: 0n,
    realizedSellingPrice: 0n,
    timelines: [[]],
    totals: createTotals(),
    trades: 0,
    units: 0n,
  };
  const soldPrices = hasOwnPrice(position.symbol, terms) ? listSoldPrices(past, terms) : undefined;
  /** Today's position, which begins with the value at the last close. */
  let dayHolding: Holding | undefined;

  function beginDay(day: number) {
    const due = splits.filter((split) => split.day <= day);
    splits = splits.slice(due.length);
    for (const split of due) {
      splitUnits(position, decimal(split.ratio));
      position.ownPrice = splitOwnPrice(position.ownPrice, split.ratio);
      // Before the day begins, so that its first trade uses the new units.
      addStep(position, split.day, calendar.startOf(split.day) - 1);
    }
    if (day === today && !dayHolding) {
      position.eod = lastClose(position, terms);
      const units = position.units > 0n ? position.units : 0n;
      dayHolding = { purchasePrice: times(units, decimal(position.eod)), units: position.units };
    }
  }

  for (const entry of past) {
    beginDay(entry.day);
    if (dayHolding) {
      moveUnits(dayHolding, entry);
    }
    position.ownPrice = soldPrices?.get(entry) ?? nextOwnPrice(position.ownPrice, entry, terms);
    report(entry, bookEntry(position, entry));
  }
  beginDay(today);
  position.dayBase = toNumber(dayHolding?.purchasePrice ?? 0n);
  // An instrument without a market price that was bought today has no earlier price.
  position.eod ||= ownPriceOn(position.ownPrice, today, terms);
  position.opened ||= timeText(first.time);
  if (!position.trades) {
    position.closed = position.opened;
  }
  return position;
}

function bookEntry(position: Position, entry: Entry): Totals {
  const before = position.purchasePrice;
  const counted = moveUnits(position, entry);
  const totals = totalsOf(entry, counted, position.purchasePrice - before);
  addTotals(position.totals, totals);
  if (entry.kind.effect !== 'income') {
    position.closed = position.units === 0n ? timeText(entry.time) : null;
    position.trades += 1;
  }
  if (entry.kind.effect === 'sell') {
    position.realizedPurchasePrice -= totals.invested;
    position.realizedSellingPrice += totals.realized - totals.invested;
  } else if (entry.kind.effect !== 'income') {
    position.opened ||= timeText(entry.time);
  }
  addStep(position, entry.day, entry.time);
  return totals;
}

function addStep({ ownPrice, timelines, units }: Position, day: number, time: number) {
  timelines[0]?.push({ day, ownPrice, time, units: Math.max(toNumber(units), 0) });
}

function timeText(time: number): string {
  return new Date(time).toISOString();
}

/** The last close of one of today's units. */
function lastClose({ ownPrice, symbol }: Position, terms: Terms): number {
  const { prices, today } = terms;
  const close = prices.closeOn(symbol, today - 1);
  const [split] = splitsBetween(prices.market.find(symbol)?.splits, today - 1, today);
  return close === undefined ? ownPriceOn(ownPrice, today - 1, terms) : close / (split?.ratio ?? 1);
}
