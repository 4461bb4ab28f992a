import type { Nullish } from '@korvane/utils';

/** The lowest and the highest of the numbers among these values, or 0 twice without any. */
export const getExtent = (values: readonly (number | Nullish)[]): [low: number, high: number] => {
  const numbers = values
    .filter((value) => typeof value === 'number')
    .filter((value) => !Number.isNaN(value));
  return numbers.length > 0 ? [Math.min(...numbers), Math.max(...numbers)] : [0, 0];
};
