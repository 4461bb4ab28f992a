import { type Amount, type Reading, UnreadableStatement } from './activity.ts';
import { currenciesOf } from './currencies.ts';

type Amounts = Record<Amount, Reading>;

const DIGITS = 6;

/**
 * Statements count a bond in money, in hundreds or in pieces of its par value, and price it in percent
 * or by what they count. Portfolios hold hundreds of the nominal amount, priced in percent. The total
 * tells what was counted: most bonds cost about as much as their nominal amount.
 */
export function toHundreds({ price, shares, total, ...costs }: Amounts, parValue: number): Amounts {
  const isMoney = shares.units.some((unit) => currenciesOf(unit).size > 0);
  if (!isMoney && !total.value) {
    throw new UnreadableStatement('Without a total, it isn’t clear how much of the bond this is.');
  }
  const counts = isMoney ? [100] : [100, 1, 100 / parValue];
  const count = nearest(counts, (each) => (total.value / shares.value) * each);
  const percent = nearest([price.value, price.value * count], Number);
  return {
    ...costs,
    price: { ...price, value: round(percent) },
    shares: { ...shares, units: isMoney ? [] : shares.units, value: round(shares.value / count) },
    total,
  };
}

/** The one that comes nearest to 100 %. */
function nearest(values: number[], toPercent: (value: number) => number): number {
  const distanceOf = (value: number) => Math.abs(Math.log(toPercent(value) / 100));
  return values.reduce((best, other) => (distanceOf(other) < distanceOf(best) ? other : best));
}

const round = (value: number) => Number(value.toFixed(DIGITS));
