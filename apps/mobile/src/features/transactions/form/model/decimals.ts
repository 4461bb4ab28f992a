import { isNullish, type Nullish } from '@korvane/utils';
import Big from 'big.js';

/** Formats a stored number with all its digits, for editing. */
export const toDecimalText = (value: number | Nullish) =>
  isNullish(value) ? '' : new Big(value).toFixed();

/** The number of decimal digits that a double always keeps. */
const SAFE_DIGITS = 15;

/**
 * Formats a sum of units. Removes rounding errors of the last bit (223.59609999999998 becomes
 * 223.5961) and keeps all other digits.
 */
export const toHoldingText = (units: number) => {
  const rounded = Number(units.toPrecision(SAFE_DIGITS));
  const isSame = Math.abs(rounded - units) <= Math.abs(units) * 2 * Number.EPSILON;
  return toDecimalText(isSame ? rounded : units);
};

const DIGITS = 5;
const LEAST_FRACTION = 2;

/** Formats a suggested price with five significant digits and at least two decimals. */
export const toPriceText = (value: number) => {
  const exact = new Big(value);
  const price = exact.round(Math.max(LEAST_FRACTION, DIGITS - 1 - exact.e));
  // Keeps trailing zeros, as in 387.10.
  return price.toFixed(Math.max(LEAST_FRACTION, price.c.length - 1 - price.e));
};
