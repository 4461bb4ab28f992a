import { type Decimal, decimal, portion, times } from './decimal.ts';
import type { Entry } from './entry.ts';

/** Units of one instrument and what was paid for them, without costs and taxes. */
export interface Holding {
  purchasePrice: Decimal;
  /** Negative after more was sold than was ever bought. */
  units: Decimal;
}

/** "Sell all" sends back a rounded number, which must not leave a grain behind. */
const GRAIN = decimal('0.00000001');

/** Books an entry and gives how many of its units count. */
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

/** Units that fill a gap don't count: they were sold already. */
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

/** Nobody earns on units that he never had, so only those held count. */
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
