import {
  CAGR_PERIOD_YEARS,
  CAGR_PERIODS,
  type CagrPeriod,
  getCAGR,
  getEdgeValues,
  getPaidTotals,
  getRatio,
  getTtmYield,
} from '../key-figures';
import type { Payment } from '../payment';

export const Growth = {
  MODERATE: 'moderate',
  STRONG: 'strong',
  LOW: 'low',
  NEGATIVE: 'negative',
} as const;
export type Growth = (typeof Growth)[keyof typeof Growth];

export const getGrowthType = (rate: number | null): Growth | null => {
  if (rate === null) return null;
  if (rate < 0) return Growth.NEGATIVE;
  if (rate < 0.03) return Growth.LOW;
  return rate < 0.06 ? Growth.MODERATE : Growth.STRONG;
};

/** Key figures for one unit. Ratios are fractions. Null means that a figure can't be calculated. */
export const getKPIS = (
  dividends: readonly Payment[],
  price: number | null,
  earningsPerShare: number | null,
) => {
  const { paid, ttm } = getPaidTotals(dividends);
  const edges = getEdgeValues(paid, true);
  return {
    ttm,
    /** The share of its earnings that the company pays out. */
    ratio: getRatio(ttm, earningsPerShare),
    yield_ttm: getTtmYield(ttm, price),
    cagr: Object.fromEntries(
      CAGR_PERIODS.map((period) => {
        const value = getCAGR(edges.ev, edges[period], CAGR_PERIOD_YEARS[period]);
        return [period, { value, growthType: getGrowthType(value) }];
      }),
    ) as Record<CagrPeriod, { value: number | null; growthType: Growth | null }>,
  };
};
