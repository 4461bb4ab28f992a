import type { Nullish } from '../nullish';
import { getCurrencyDigits } from './formatters';

/** What a number input accepts before and after the separator. */
export const VALIDATE_NUMBER_LIMIT = 18;

const USUAL = 2;
const MOST = 12;

/** The fraction digits worth showing: two, and of a price below 1 the first four that say something. */
export const getPrecision = (value: number | Nullish): number => {
  const size = Math.abs(value ?? 0);
  if (!(size > 0 && size < 1)) return USUAL;
  return Math.min(USUAL + 1 - Math.floor(Math.log10(size)), MOST);
};

/** The fraction digits of an amount as large as the given one, in a currency if it has one. */
export const getAmountDigits = (size: number | Nullish, currency: string | undefined) => {
  const least = currency ? getCurrencyDigits(currency) : USUAL;
  return { least, most: least + getPrecision(size) - USUAL };
};

export const PERCENT_DIGITS = { least: 0, most: USUAL };

/** All of them: texts made of plain numbers are edited and read back. */
export const PLAIN_DIGITS = { least: 0, most: VALIDATE_NUMBER_LIMIT };
