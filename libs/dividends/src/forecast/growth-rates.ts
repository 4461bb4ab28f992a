import { inverseErrorFunction } from '@korvane/utils';

/** How far growth usually strays from what is expected, as a share of that. */
export const STD_DEV = 0.15;

/** Fractions a year. */
export type GrowthRates = { expected: number; optimistic: number; pessimistic: number };

/** The rate that growth stays below with this probability, as a normal distribution has it. */
const growthRate = (expected: number, probability: number) =>
  expected + expected * STD_DEV * Math.SQRT2 * inverseErrorFunction(2 * probability - 1);

export const ForecastCalculations = {
  growthRate,

  getGrowthRates(expected: number): GrowthRates {
    if (expected === 0) return { expected, optimistic: 0.02, pessimistic: -0.02 };
    const [best, worst] = expected > 0 ? [0.9, 0.1] : [0.1, 0.9];
    // More than everything can't be lost.
    return {
      expected,
      optimistic: Math.max(growthRate(expected, best), -1),
      pessimistic: Math.max(growthRate(expected, worst), -1),
    };
  },

  getForecastedAmount: (payout: number, rate: number, years: number) =>
    payout * (1 + rate) ** years,

  /** As people write it, in per cent. */
  toUiGrowthRate: (rate: number) => String(rate * 100),
  fromUiGrowthRate: (text: string) => Number(text) / 100,
};

/** Somebody is still typing. */
const UNFINISHED = ['', '-'];
const TOO_MUCH = /^(-?100\.|-?00)/;

/** What somebody entered in per cent, if it can be a rate. */
export const validatedGrowthRate = (value: string | number) => {
  const rateUi = String(value).trim();
  if (UNFINISHED.includes(rateUi)) return { rate: 0, rateUi };
  const isRate = Math.abs(Number(rateUi)) <= 100 && !TOO_MUCH.test(rateUi);
  return isRate ? { rate: ForecastCalculations.fromUiGrowthRate(rateUi), rateUi } : undefined;
};
