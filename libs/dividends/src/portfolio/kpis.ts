import {
  getAnnualizedYield,
  getAnnualizedYOC,
  getCAGR,
  getEdgeValues,
  getPaidTotals,
  getTtmYield,
  getTtmYOC,
} from '../key-figures';
import type { Payment } from '../payment';

/** `TTM` means the last twelve months, `YOC` the yield on the cost of the portfolio. */
export const DividendsKpiType = {
  CAGR: 'cagr',
  YOC_TTM: 'yoc_ttm',
  YOC_ANNUAL: 'yoc_annual',
  YIELD_TTM: 'yield_ttm',
  YIELD_ANNUAL: 'yield_annual',
  TOTAL: 'total',
  TOTAL_BRUTTO: 'total_brutto',
} as const;

export type DividendsKpis = ReturnType<typeof getKPIS>;

type Input = {
  dividends: readonly Payment[];
  /** The purchase price of the open positions. */
  portfolioCost: number;
  /** The current value of the open positions. */
  portfolioTotal: number;
};

/** Ratios are fractions. Null means that a figure can't be calculated. */
export const getKPIS = ({ dividends, portfolioCost, portfolioTotal }: Input) => {
  const { paid, total, totalBrutto, ttm } = getPaidTotals(dividends);
  const { ev, bv, numberOfYears } = getEdgeValues(paid);
  return {
    [DividendsKpiType.TOTAL_BRUTTO]: totalBrutto,
    [DividendsKpiType.TOTAL]: total,
    // Growth over n years has n - 1 steps.
    [DividendsKpiType.CAGR]: getCAGR(ev, bv, numberOfYears - 1),
    [DividendsKpiType.YOC_ANNUAL]: getAnnualizedYOC(total, portfolioCost, numberOfYears),
    [DividendsKpiType.YOC_TTM]: getTtmYOC(ttm, portfolioCost),
    [DividendsKpiType.YIELD_ANNUAL]: getAnnualizedYield(total, portfolioTotal, numberOfYears),
    [DividendsKpiType.YIELD_TTM]: getTtmYield(ttm, portfolioTotal),
  };
};
