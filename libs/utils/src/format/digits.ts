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

/**
 * Plain numbers keep all digits, because their texts are edited and read back. If `Intl` is asked
 * for 18 digits, Android 7 and 8 write 18.480000000000004 for 18.48.
 */
export const getPlainDigits = (size: number) => ({
  least: 0,
  most: Math.min(countDecimals(size), VALIDATE_NUMBER_LIMIT),
});

/** Very small and very large numbers have an exponent: "1.5e-7", "1e+21". */
const countDecimals = (size: number) => {
  const [digits = '', exponent = 0] = String(size).split('e');
  const fraction = digits.split('.')[1] ?? '';
  return Math.max(fraction.length - Number(exponent), 0);
};
