import { type Amount, type Reading, UnreadableStatement } from './activity.ts';
import { currenciesOf } from './currencies.ts';

type Amounts = Record<Amount, Reading>;

const DIGITS = 6;

/**
 * Statements list bonds by nominal amount, in hundreds or in pieces of the par value, with a price
 * in percent or per piece. Portfolios store hundreds of the nominal amount with a price in percent.
 * The total shows which unit was used, because most bonds cost about their nominal amount.
 */
export function toHundreds({ price, shares, total, ...costs }: Amounts, parValue: number): Amounts {
  const isMoney = shares.units.some((unit) => currenciesOf(unit).size > 0);
  if (!isMoney && !total.value) {
    throw new UnreadableStatement(
      'Without a total, it isn’t clear how much of the bond this is. Please write the nominal amount with its currency, like 5000 EUR.',
    );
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

/** The value whose price is nearest to 100 %. */
function nearest(values: number[], toPercent: (value: number) => number): number {
  const distanceOf = (value: number) => Math.abs(Math.log(toPercent(value) / 100));
  return values.reduce((best, other) => (distanceOf(other) < distanceOf(best) ? other : best));
}

const round = (value: number) => Number(value.toFixed(DIGITS));
