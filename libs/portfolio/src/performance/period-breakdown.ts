import type { Translate } from '@korvane/translations';
import type { Nullish } from '@korvane/utils';
import { toReturn } from '../calculation/returns';
import { type BreakdownSection, getBreakdownSections } from './breakdown-sections';
import type { PerformancePeriod } from './performance-tree';
import { type SoldPart, toRealizedReturn } from './realized-return';

interface Options {
  performancePeriod: PerformancePeriod | Nullish;
  /**
   * All positions of the portfolio. Leave them out for a period that includes only some of the
   * sales.
   */
  positions?: readonly SoldPart[];
  t: Translate;
}

/** The rows that explain the result of a period. */
export const getPeriodBreakdown = ({
  performancePeriod,
  positions,
  t,
}: Options): BreakdownSection[] => {
  if (!performancePeriod) return [];
  const { invested_capital: invested, ...insights } = performancePeriod.insights;
  const figures = {
    capital: { invested: { absolute: invested } },
    breakdown: {
      priceGain: toReturn(insights.price_gains, invested),
      dividends: toReturn(insights.dividends, invested),
      interests: toReturn(insights.interests, invested),
      coupons: toReturn(insights.coupons, invested),
      realizedGain: positions
        ? toRealizedReturn(insights.realized_gains, positions, insights.currency)
        : { absolute: insights.realized_gains },
    },
    costs: {
      transactionCosts: { absolute: insights.costs },
      taxes: { absolute: insights.taxes },
    },
  };
  return getBreakdownSections(figures, t);
};
