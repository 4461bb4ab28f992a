import { seedOf } from '../../market/walk.ts';

type Word = number | string;

/** From 0 up to 1: the same for the same words, so that every start tells the same story. */
export function chance(...words: Word[]): number {
  return seedOf(words.join(' ')) / 2 ** 32;
}

/** One of them, if there are any. */
export function pick<Item>(items: readonly Item[], ...words: Word[]): Item | undefined {
  return items[Math.floor(chance(...words) * items.length)];
}

/** The lowest first; each is weighed once. */
export function sortBy<Item>(items: readonly Item[], weigh: (item: Item) => number): Item[] {
  return items
    .map((item) => ({ item, weight: weigh(item) }))
    .sort((one, other) => one.weight - other.weight)
    .map(({ item }) => item);
}
