import { dayNumber } from '../figures/calendar.ts';
import { TABLE_DAY } from './course.ts';
import { readTable } from './tables.ts';
import { dayOf, hoursOf } from './trading-hours.ts';
import { seedOf, walk } from './walk.ts';

const table = new Map(readTable('currencies').map((row) => [row.code, row]));
const { daysAYear, numberOn } = hoursOf({ category: 'currency' });
const START = numberOn(dayNumber(TABLE_DAY));
const known = new Map<string, number>();

export function isCurrency(code: string): boolean {
  return table.has(code);
}

/**
 * How much of `to` one unit of `from` buys. Rates are set once a day, so that all amounts of a day
 * fit together.
 */
export function exchangeRate(from: string, to: string, time: Date): number {
  if (from === to) {
    return 1;
  }
  const day = numberOn(dayOf(time.getTime()));
  return perEuro(to, day) / perEuro(from, day);
}

function perEuro(currency: string, day: number): number {
  const key = `${currency} ${day}`;
  const rate = known.get(key) ?? findRate(currency, day);
  known.set(key, rate);
  return rate;
}

function findRate(currency: string, day: number): number {
  const row = table.get(currency);
  if (!row) {
    throw new RangeError(`There is no exchange rate for ${currency}.`);
  }
  const seed = seedOf(currency);
  const swing = Number(row.swing) / Math.sqrt(daysAYear);
  const rate = Number(row.rate) * Math.exp(swing * (walk(seed, day) - walk(seed, START)));
  return row.measured_in === 'USD' ? rate * perEuro('USD', day) : rate;
}
