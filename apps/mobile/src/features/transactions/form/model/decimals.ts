import { isNullish, type Nullish } from '@korvane/utils';
import Big from 'big.js';

/** A stored number with all its digits, to be edited. */
export const toDecimalText = (value: number | Nullish) =>
  isNullish(value) ? '' : new Big(value).toFixed();

/** As many as every double has for certain. */
const SAFE_DIGITS = 15;

/**
 * Units that were added up somewhere. The last bit may be off, which makes 223.59609999999998 of
 * 223.5961; what differs by more than that is meant.
 */
export const toHoldingText = (units: number) => {
  const rounded = Number(units.toPrecision(SAFE_DIGITS));
  const isSame = Math.abs(rounded - units) <= Math.abs(units) * 2 * Number.EPSILON;
  return toDecimalText(isSame ? rounded : units);
};

const DIGITS = 5;
const LEAST_FRACTION = 2;

/** A price as a proposal: exact enough, and short enough to be read. */
export const toPriceText = (value: number) => {
  const exact = new Big(value);
  const price = exact.round(Math.max(LEAST_FRACTION, DIGITS - 1 - exact.e));
  // 387.10 is a price; 387.1 looks unfinished.
  return price.toFixed(Math.max(LEAST_FRACTION, price.c.length - 1 - price.e));
};
