import Big from 'big.js';

/** Exact, unlike `0.07 * 100`, which isn't 7. NaN and infinite numbers stay as they are. */
export const fractionToPercent = (fraction: number): number =>
  Number.isFinite(fraction) ? new Big(fraction).times(100).toNumber() : fraction;

export const percentToFraction = (percent: number): number =>
  Number.isFinite(percent) ? new Big(percent).div(100).toNumber() : percent;
