import Big from 'big.js';

/** 0.07 is exactly 7 per cent, which binary numbers miss. What is no number stays none. */
export const fractionToPercent = (fraction: number): number =>
  Number.isFinite(fraction) ? new Big(fraction).times(100).toNumber() : fraction;

export const percentToFraction = (percent: number): number =>
  Number.isFinite(percent) ? new Big(percent).div(100).toNumber() : percent;
