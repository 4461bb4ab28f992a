import type { Book } from './book.ts';
import { toNumber } from './decimal.ts';
import { ownPriceOn } from './own-price.ts';
import type { Position, Step } from './position.ts';
import type { Quote } from './prices.ts';

/** The latest price of one unit; without a market price, that of the last trade. */
export function quoteOf({ ownPrice, symbol }: Position, { terms }: Book, now: number): Quote {
  return (
    terms.prices.newest(symbol, now) ?? {
      timestamp: new Date(ownPrice.time).toISOString(),
      value: ownPriceOn(ownPrice, terms.today, terms),
    }
  );
}

export function currentValue(book: Book, now: number): number {
  return book.positions
    .filter(({ units }) => units > 0n)
    .reduce(
      (sum, position) => sum + toNumber(position.units) * quoteOf(position, book, now).value,
      0,
    );
}

/** The values at some past times, which must be in ascending order. */
export function valuesAt({ positions, terms }: Book, times: readonly number[]): number[] {
  const values = times.map(() => 0);
  for (const { symbol, timelines } of positions) {
    for (const steps of timelines) {
      let step: Step | undefined;
      let next = 0;
      for (const [index, time] of times.entries()) {
        while ((steps[next]?.time ?? Number.POSITIVE_INFINITY) <= time) {
          step = steps[next++];
        }
        if (step?.units) {
          const price =
            terms.prices.at(symbol, time) ??
            ownPriceOn(step.ownPrice, terms.calendar.dayOf(time), terms);
          values[index] = (values[index] ?? 0) + step.units * price;
        }
      }
    }
  }
  return values;
}
