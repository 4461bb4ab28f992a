/*
 * Describes one year of an instrument's dividends: the compared totals of the year, and a row for
 * each payment with its growth and yield. `computeYear` is handed to the shared factory, which
 * returns the computations for instruments.
 */
import type { BaseDividendFragment } from '@korvane/gql';
import {
  type ComparedTotals,
  compareTotals,
  createInsightsComputations,
  type Stretch,
} from '../insights/compute';
import { type DividendType, InsightsCore } from '../insights/core';

export type InstrumentDividend = BaseDividendFragment;

/** One payment, compared with the previous one. */
type InstrumentInsightDividend = {
  isin: string;
  type: DividendType;
  amount: number;
  growth: number | null;
  /**
   * In percent: a `yield_amount` of 0.012 becomes 1.2, while 0 or a missing one becomes null.
   */
  yield: number | null;
  pay_date: string;
  ex_date: string | null;
};

export type InstrumentYearInsights = ComparedTotals & { dividends: InstrumentInsightDividend[] };

const computeYear = (ofYear: Stretch<InstrumentDividend>): InstrumentYearInsights => {
  const { current, previous } = ofYear;
  return {
    ...compareTotals(ofYear),
    // The latest payment comes first.
    dividends: current.all.map((dividend, index) => {
      // Relies on the order: the next entry is the payment before, and the last entry of the list
      // continues with the first one of `previous`. Without taxes, 0.5 after 0.4 gives a growth of
      // 25.
      const before = current.all[index + 1] ?? previous.all[0];
      return {
        isin: dividend.isin,
        type: InsightsCore.getDividendType(dividend),
        amount: dividend.amount,
        growth: before ? InsightsCore.getGrowth([dividend], [before]) : null,
        yield: InsightsCore.getTotalYield([{ amount: dividend.yield_amount, date: '' }]),
        pay_date: dividend.pay_date,
        ex_date: dividend.ex_date,
      };
    }),
  };
};

export const insightsComputations = createInsightsComputations(computeYear);
