import type { Split } from '../market/instrument.ts';
import type { Entry } from './entry.ts';
import { withoutGrain } from './holding.ts';
import { countUnits } from './unit-count.ts';

/**
 * One instrument's entries as they count. Many carry only a date: of what happened at once, what
 * was entered first comes first, and a sale waits only while the units are lacking that it needs.
 */
export function putInOrder(entries: readonly Entry[], splits?: readonly Split[]): Entry[] {
  const count = countUnits(splits);
  const ordered: Entry[] = [];
  for (const moment of Map.groupBy(entries, ({ time }) => time).values()) {
    while (moment.length > 0) {
      const held = count.on(moment[0]?.day ?? 0);
      const ready = moment.findIndex(
        ({ kind, units }) => kind.effect !== 'sell' || withoutGrain(held - units) >= 0n,
      );
      for (const entry of moment.splice(Math.max(ready, 0), 1)) {
        count.book(entry);
        ordered.push(entry);
      }
    }
  }
  return ordered;
}
