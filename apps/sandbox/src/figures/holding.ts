import { type Decimal, decimal, portion, times } from './decimal.ts';
import type { Entry } from './entry.ts';

/** The units of an instrument and their purchase price, without costs and taxes. */
export interface Holding {
  purchasePrice: Decimal;
  /** Negative if more was sold than bought. */
  units: Decimal;
}

/** Smaller rests count as 0, because "Sell all" sends a rounded number. */
const GRAIN = decimal('0.00000001');

/** Applies an entry and gives the number of its units that count. */
export function moveUnits(holding: Holding, { amount, costs, kind, taxes, units }: Entry): Decimal {
  switch (kind.effect) {
    case 'buy':
      return addUnits(holding, units, amount);
    case 'gift':
      return addUnits(holding, units, 0n);
    case 'earn':
      return addUnits(holding, units, amount - costs - taxes.due);
    case 'sell':
      return removeUnits(holding, units);
    case 'income':
      return units;
  }
}

export function splitUnits(holding: Holding, ratio: Decimal) {
  holding.units = withoutGrain(times(holding.units, ratio));
}

/**
 * Adds bought units. Those that only balance negative ones don't count, because they were sold
 * already.
 */
function addUnits(holding: Holding, units: Decimal, price: Decimal): Decimal {
  const gap = holding.units < 0n ? -holding.units : 0n;
  if (!gap) {
    holding.units += units;
    holding.purchasePrice += price;
    return units;
  }
  const counted = units > gap ? units - gap : 0n;
  holding.units = withoutGrain(holding.units + units);
  holding.purchasePrice += portion(price, counted, units);
  return counted;
}

/** Removes sold units. Only the held ones count for the return. */
function removeUnits(holding: Holding, units: Decimal): Decimal {
  const held = holding.units > 0n ? holding.units : 0n;
  const rest = withoutGrain(holding.units - units);
  holding.purchasePrice -=
    rest > 0n ? portion(holding.purchasePrice, units, held) : holding.purchasePrice;
  holding.units = rest;
  return rest < 0n ? held : units;
}

export function withoutGrain(units: Decimal): Decimal {
  return units < GRAIN && units > -GRAIN ? 0n : units;
}
