import type { Nullish } from '../nullish';
import { getCurrencyDigits } from './formatters';

/** How many digits number fields accept before and after the decimal separator. */
export const VALIDATE_NUMBER_LIMIT = 18;

const USUAL_DIGITS = 2;
const MAX_DIGITS = 12;

/**
 * The number of fraction digits to show: two, but below 1 as many as four significant digits need.
 */
export const getPrecision = (value: number | Nullish): number => {
  const size = Math.abs(value ?? 0);
  if (!(size > 0 && size < 1)) return USUAL_DIGITS;
  return Math.min(USUAL_DIGITS + 1 - Math.floor(Math.log10(size)), MAX_DIGITS);
};

/** The least and most fraction digits for an amount of this size. */
export const getAmountDigits = (size: number | Nullish, currency: string | undefined) => {
  const least = currency ? getCurrencyDigits(currency) : USUAL_DIGITS;
  return { least, most: least + getPrecision(size) - USUAL_DIGITS };
};

export const PERCENT_DIGITS = { least: 0, most: USUAL_DIGITS };

/** Plain numbers keep all digits, because their texts are edited and read back. */
export const PLAIN_DIGITS = { least: 0, most: VALIDATE_NUMBER_LIMIT };
