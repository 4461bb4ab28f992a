import { InsightsCore, type InsightsRecord, type YieldRecord } from './core';
import { DividendsGroupBuilder, type Group, type GroupedDividends } from './group-dividends';
import { type GroupedYields, YieldsGroupBuilder } from './group-yields';

/**
 * The figures of a period. Amounts are after taxes, ratios are percentages. Null means that there
 * are none.
 */
type Totals = { amount: number | null; paidAmount: number | null; yield: number | null };

/** The figures of a period, compared with the same period one year earlier. */
export type ComparedTotals = Totals & { growth: number | null; paidGrowth: number | null };

export type Insights<Year> = { alltime: Totals & { byYear: Record<number, Year> } };

export type Input<Dividend extends InsightsRecord> = {
  dividends: DividendsGroupBuilder<Dividend>;
  groupedDividends: GroupedDividends<Dividend>;
  yields: YieldsGroupBuilder;
  groupedYields: GroupedYields;
};

/** The dividends of a year or month, and those of the same period one year earlier. */
export type Stretch<Dividend> = {
  year: number;
  current: Group<Dividend>;
  previous: Group<Dividend>;
  yields: readonly YieldRecord[];
};

/**
 * Creates the calculation of insights. The figures of all time are the same for instruments and
 * portfolios, those of a year come from `computeYear`.
 */
export const createInsightsComputations = <Dividend extends InsightsRecord, Year>(
  computeYear: (ofYear: Stretch<Dividend>, input: Input<Dividend>) => Year,
) => ({
  compute(given: {
    dividends: readonly Dividend[];
    yields: readonly YieldRecord[];
  }): Insights<Year> {
    const dividends = new DividendsGroupBuilder<Dividend>();
    const yields = new YieldsGroupBuilder();
    const groupedDividends = dividends.group(given.dividends);
    const groupedYields = yields.group(given.yields);
    const input = { dividends, groupedDividends, yields, groupedYields };
    const { all, paid } = groupedDividends;
    const getGroup = (year: number) =>
      dividends.getGroupByYear({ groupedDividends, year }) ?? dividends.createGroup();
    const ofYear = (year: number): Stretch<Dividend> => ({
      year,
      current: getGroup(year),
      previous: getGroup(year - 1),
      yields: yields.getYieldsByYear({ groupedYields, year }),
    });
    const years = InsightsCore.getYearsRange(all);
    return {
      alltime: {
        amount: InsightsCore.getAmount(all),
        paidAmount: InsightsCore.getAmount(paid),
        yield: InsightsCore.getTotalYield(yields.getYields(input)),
        byYear: Object.fromEntries(years.map((year) => [year, computeYear(ofYear(year), input)])),
      },
    };
  },
});

export const compareTotals = ({
  year,
  current,
  previous,
  yields,
}: Stretch<InsightsRecord>): ComparedTotals => ({
  amount: InsightsCore.getAmount(current.all),
  paidAmount: InsightsCore.getAmount(current.paid),
  growth: InsightsCore.getGrowth(current.all, previous.all, year),
  paidGrowth: InsightsCore.getGrowth(current.paid, previous.paid, year),
  yield: InsightsCore.getTotalYield(yields),
});
