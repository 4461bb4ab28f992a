import { inverseErrorFunction } from '@korvane/utils';

/** The standard deviation of growth, as a share of the expected rate. */
export const STD_DEV = 0.15;

/** Yearly rates as fractions. */
export type GrowthRates = { expected: number; optimistic: number; pessimistic: number };

/** The rate that growth stays below with this probability, for a normal distribution. */
const growthRate = (expected: number, probability: number) =>
  expected + expected * STD_DEV * Math.SQRT2 * inverseErrorFunction(2 * probability - 1);

export const ForecastCalculations = {
  growthRate,

  getGrowthRates(expected: number): GrowthRates {
    if (expected === 0) return { expected, optimistic: 0.02, pessimistic: -0.02 };
    const [best, worst] = expected > 0 ? [0.9, 0.1] : [0.1, 0.9];
    // A loss can't be more than 100 %.
    return {
      expected,
      optimistic: Math.max(growthRate(expected, best), -1),
      pessimistic: Math.max(growthRate(expected, worst), -1),
    };
  },

  getForecastedAmount: (payout: number, rate: number, years: number) =>
    payout * (1 + rate) ** years,

  /** The rate in percent, as users enter it. */
  toUiGrowthRate: (rate: number) => String(rate * 100),
  fromUiGrowthRate: (text: string) => Number(text) / 100,
};

/** Texts while the user is still typing. */
const UNFINISHED = ['', '-'];
const TOO_MUCH = /^(-?100\.|-?00)/;

/** Parses a rate that was entered in percent. Undefined if it's invalid. */
export const validatedGrowthRate = (value: string | number) => {
  const rateUi = String(value).trim();
  if (UNFINISHED.includes(rateUi)) return { rate: 0, rateUi };
  const isRate = Math.abs(Number(rateUi)) <= 100 && !TOO_MUCH.test(rateUi);
  return isRate ? { rate: ForecastCalculations.fromUiGrowthRate(rateUi), rateUi } : undefined;
};
