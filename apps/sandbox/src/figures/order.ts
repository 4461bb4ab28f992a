import type { Split } from '../market/instrument.ts';
import type { Entry } from './entry.ts';
import { withoutGrain } from './holding.ts';
import { countUnits } from './unit-count.ts';

/**
 * Sorts the entries of one instrument. Many only have a date, or the time at which they were
 * entered, so a sale without enough units is moved behind the purchases of its day.
 */
export function putInOrder(entries: readonly Entry[], splits?: readonly Split[]): Entry[] {
  const count = countUnits(splits);
  const ordered: Entry[] = [];
  for (const [day, waiting] of Map.groupBy(entries, (entry) => entry.day)) {
    const isCovered = ({ kind, units }: Entry) =>
      kind.effect !== 'sell' || withoutGrain(count.on(day) - units) >= 0n;
    while (waiting[0]) {
      const next = isCovered(waiting[0])
        ? 0
        : waiting.findIndex(({ kind }) => kind.effect !== 'sell');
      for (const entry of waiting.splice(Math.max(next, 0), 1)) {
        count.book(entry);
        ordered.push(entry);
      }
    }
  }
  return ordered;
}
