/*
 * Passes an instrument's dividends to the shared computations on every call, and gives null when
 * skipped or when there are none.
 */
import { getDividends, type InstrumentWithFundamentals } from './get-dividends';
import { type InstrumentDividend, insightsComputations } from './insights';

type Options = { instrument: InstrumentWithFundamentals | null | undefined; skip?: boolean };

/** The dividends of an instrument by year. */
export const useInstrumentDividendsInsights = ({ instrument, skip = false }: Options) => {
  const dividends = getDividends(instrument);
  return {
    instrumentDividendsInsights: skip || dividends.length === 0 ? null : computeInsights(dividends),
  };
};

const computeInsights = (dividends: readonly InstrumentDividend[]) =>
  insightsComputations.compute({
    dividends,
    yields: dividends.map(({ pay_date, yield_amount }) => ({
      amount: yield_amount,
      date: pay_date,
    })),
  });
