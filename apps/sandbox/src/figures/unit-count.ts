import type { Split } from '../market/instrument.ts';
import { decimal } from './decimal.ts';
import type { Entry } from './entry.ts';
import { type Holding, moveUnits, splitUnits } from './holding.ts';
import { splitsBetween } from './splits.ts';

/** Counts the units of one instrument over its entries and splits. */
export interface UnitCount {
  /** The number of units after the entry. */
  book(entry: Entry): bigint;
  /** The number of units at the beginning of a day. Days must be in ascending order. */
  on(day: number): bigint;
}

export function countUnits(splits: readonly Split[] = []): UnitCount {
  const holding: Holding = { purchasePrice: 0n, units: 0n };
  let last = Number.NEGATIVE_INFINITY;

  function on(day: number) {
    if (day > last) {
      for (const { ratio } of splitsBetween(splits, last, day)) {
        splitUnits(holding, decimal(ratio));
      }
      last = day;
    }
    return holding.units;
  }

  return {
    book(entry) {
      on(entry.day);
      moveUnits(holding, entry);
      return holding.units;
    },
    on,
  };
}
