import { dayNumber } from '../calendar.ts';
import type { Facts } from './instrument.ts';
import { hoursOf } from './trading-hours.ts';
import { seedOf, walk } from './walk.ts';

/** The tables tell prices of this day. */
export const TABLE_DAY = dayNumber('2025-01-02');
/** On a bad day nearly everything of a kind falls: how much of every movement is common to it. */
const COMMON: Record<string, [kind: string, share: number]> = {
  bond: ['bonds', 0.9],
  commodity_instrument: ['commodities', 0.3],
  crypto: ['cryptos', 0.7],
  stock: ['shares', 0.5],
};
/** What holds many shares follows them more closely than one does. */
const COMMON_TO_BASKETS: (typeof COMMON)[string] = ['shares', 0.85];

/** How many times the price of `TABLE_DAY` something costs at a position, counted in trading days. */
type Course = (position: number) => number;

export function createCourse(facts: Facts & { category: string }): Course {
  const { daysAYear, numberOn } = hoursOf(facts);
  const [kind, share] = COMMON[facts.category] ?? COMMON_TO_BASKETS;
  const common = seedOf(kind);
  // What follows the same index moves together.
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
