import { seedOf } from '../../market/walk.ts';

type Word = number | string;

/**
 * A pseudo-random number from 0 to 1 that only depends on the words, so that each start gives the
 * same data.
 */
export function chance(...words: Word[]): number {
  return seedOf(words.join(' ')) / 2 ** 32;
}

/** Chooses an item in the same way; undefined if there are none. */
export function pick<Item>(items: readonly Item[], ...words: Word[]): Item | undefined {
  return items[Math.floor(chance(...words) * items.length)];
}

/** Sorts from the lowest weight to the highest, and computes each weight once. */
export function sortBy<Item>(items: readonly Item[], weigh: (item: Item) => number): Item[] {
  return items
    .map((item) => ({ item, weight: weigh(item) }))
    .sort((one, other) => one.weight - other.weight)
    .map(({ item }) => item);
}
