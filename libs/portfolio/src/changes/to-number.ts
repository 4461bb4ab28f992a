import { readDecimal } from '@korvane/utils';

/** The number that a field holds. An empty one says 0; what is no decimal number is none. */
export const toNumber = (text: string) => readDecimal(text || '0')?.toNumber() ?? Number.NaN;
