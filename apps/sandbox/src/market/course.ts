import { dayNumber } from '../calendar.ts';
import type { Facts } from './instrument.ts';
import { hoursOf } from './trading-hours.ts';
import { seedOf, walk } from './walk.ts';

/** The day of the prices in the tables. */
export const TABLE_DAY = dayNumber('2025-01-02');
/** The share of each movement that all instruments of a kind have in common. */
const COMMON: Record<string, [kind: string, share: number]> = {
  bond: ['bonds', 0.9],
  commodity_instrument: ['commodities', 0.3],
  crypto: ['cryptos', 0.7],
  stock: ['shares', 0.5],
};
/** Funds and indices follow the common movement more closely than single shares. */
const COMMON_TO_BASKETS: (typeof COMMON)[string] = ['shares', 0.85];

/** The price as a multiple of that of `TABLE_DAY`, by the number of trading days. */
type Course = (position: number) => number;

export function createCourse(facts: Facts & { category: string }): Course {
  const { daysAYear, numberOn } = hoursOf(facts);
  const [kind, share] = COMMON[facts.category] ?? COMMON_TO_BASKETS;
  const common = seedOf(kind);
  // Funds of the same index have the same movement.
  const own = seedOf(facts.basket || facts.symbol || '');
  const height = (position: number) =>
    share * walk(common, position) + Math.sqrt(1 - share ** 2) * walk(own, position);

  const start = numberOn(TABLE_DAY) + 1;
  const startHeight = height(start);
  const growth = Number(facts.growth) / daysAYear;
  const swing = Number(facts.swing) / Math.sqrt(daysAYear);
  return (position) =>
    Math.exp(growth * (position - start) + swing * (height(position) - startHeight));
}
