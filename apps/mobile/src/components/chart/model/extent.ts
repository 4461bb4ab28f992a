import type { Nullish } from '@korvane/utils';

/** The lowest and the highest number among the values, or 0 and 0 if there is none. */
export const getExtent = (values: readonly (number | Nullish)[]): [low: number, high: number] => {
  const numbers = values
    .filter((value) => typeof value === 'number')
    .filter((value) => !Number.isNaN(value));
  return numbers.length > 0 ? [Math.min(...numbers), Math.max(...numbers)] : [0, 0];
};
