import type { Book } from './book.ts';
import { toNumber } from './decimal.ts';
import type { Position, Step } from './position.ts';
import type { Quote } from './prices.ts';

/** The newest price of one unit. There always is one, if only what was paid last. */
export function quoteOf({ ownPrice, symbol }: Position, { terms }: Book, now: number): Quote {
  const { time, value } = ownPrice;
  return terms.prices.newest(symbol, now) ?? { timestamp: new Date(time).toISOString(), value };
}

export function currentValue(book: Book, now: number): number {
  return book.positions
    .filter(({ units }) => units > 0n)
    .reduce(
      (sum, position) => sum + toNumber(position.units) * quoteOf(position, book, now).value,
      0,
    );
}

/** The values at some moments in the past, given in ascending order. */
export function valuesAt(book: Book, times: readonly number[]): number[] {
  const values = times.map(() => 0);
  for (const { symbol, timelines } of book.positions) {
    for (const steps of timelines) {
      let step: Step | undefined;
      let next = 0;
      for (const [index, time] of times.entries()) {
        while ((steps[next]?.time ?? Number.POSITIVE_INFINITY) <= time) {
          step = steps[next++];
        }
        if (step?.units) {
          const price = book.terms.prices.at(symbol, time) ?? step.ownPrice;
          values[index] = (values[index] ?? 0) + step.units * price;
        }
      }
    }
  }
  return values;
}
