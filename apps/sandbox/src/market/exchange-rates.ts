import { TABLE_DAY } from './course.ts';
import type { Facts } from './instrument.ts';
import { remember } from './remember.ts';
import { readTable } from './tables.ts';
import { dayOf, hoursOf } from './trading-hours.ts';
import { seedOf, walk } from './walk.ts';

const { daysAYear, numberOn } = hoursOf({ category: 'currency' });
const START = numberOn(TABLE_DAY);
/** The exchange rates of the euro. */
const rates = new Map(readTable('currencies').map((row) => [row.code, remember(createRate(row))]));

export function isCurrency(code: string): boolean {
  return rates.has(code);
}

/**
 * The value of one unit of `from` in `to`. There is one rate for each day, so that all amounts of a
 * day agree.
 */
export function exchangeRate(from: string, to: string, time: Date): number {
  if (from === to) {
    return 1;
  }
  const day = numberOn(dayOf(time.getTime()));
  return perEuro(to, day) / perEuro(from, day);
}

function perEuro(currency: string, day: number): number {
  const rateOn = rates.get(currency);
  if (!rateOn) {
    throw new RangeError(`There is no exchange rate for ${currency}.`);
  }
  return rateOn(day);
}

function createRate({ code = '', measured_in, rate, swing }: Facts): (day: number) => number {
  const seed = seedOf(code);
  const dailySwing = Number(swing) / Math.sqrt(daysAYear);
  const start = walk(seed, START);
  return (day) => {
    const amount = Number(rate) * Math.exp(dailySwing * (walk(seed, day) - start));
    return measured_in === 'USD' ? amount * perEuro('USD', day) : amount;
  };
}
