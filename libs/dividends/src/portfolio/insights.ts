import type { BaseDashboardDividendFragment } from '@korvane/gql';
import { groupBy, orderBy, sortBy } from 'es-toolkit/array';
import { sumBy } from 'es-toolkit/math';
import {
  type ComparedTotals,
  compareTotals,
  createInsightsComputations,
  type Input,
  type Insights,
  type Stretch,
} from '../insights/compute';
import { DividendType, InsightsCore, type YieldRecord } from '../insights/core';
import { getNetAmount, safeDivide } from '../payment';

export type DashboardDividend = BaseDashboardDividendFragment;

/**
 * The dividends of one instrument after taxes: one entry for a whole year, or one for each payment
 * in a month.
 */
export type InsightDividend = {
  isin: string;
  type: DividendType;
  amount: number;
  /** The amount for one unit. */
  price: number;
  units: number;
  growth: number | null;
  yield: number | null;
  /** Empty if the entry has several payments. */
  pay_date: string;
  ex_date?: string | null;
  /** The number of payments in this entry. */
  payments?: number;
};

type MonthInsights = ComparedTotals & { dividends: InsightDividend[] };
export type YearInsights = MonthInsights & { byMonth: Record<number, MonthInsights> };
export type DividendsInsights = Insights<YearInsights>;

/** Adds up several payments of one instrument. */
const combineDividendGroup = (dividends: readonly DashboardDividend[]) => {
  const amount = sumBy(dividends, getNetAmount);
  const units = sumBy(dividends, (dividend) => dividend.units);
  return { amount, payments: dividends.length, price: safeDivide(amount, units), units };
};

/** Returns a function that gives the first yield of an instrument, in percent. */
const readYields = (yields: readonly YieldRecord[]) => {
  const byIsin = new Map<string | undefined, number>();
  for (const { amount, isin } of yields) {
    if (typeof amount === 'number' && !byIsin.has(isin)) byIsin.set(isin, amount * 100);
  }
  return (isin: string) => byIsin.get(isin) ?? null;
};

const computeMonth = (
  input: Input<DashboardDividend>,
  year: number,
  month: number,
): MonthInsights => {
  const { dividends, yields } = input;
  const getGroup = (ofYear: number) =>
    dividends.getGroupByYearAndMonth({ ...input, year: ofYear, month }) ?? dividends.createGroup();
  const current = getGroup(year);
  const previous = getGroup(year - 1);
  const yieldsOfMonth = yields.getYieldsByYearAndMonth({ ...input, year, month });
  const getYield = readYields(yieldsOfMonth);
  const before = groupBy(previous.all, ({ isin }) => isin);
  const rows = current.all.map((dividend): InsightDividend => {
    const { ex_date, isin, pay_date, price, units } = dividend;
    const earlier = before[isin]?.[0];
    return {
      isin,
      amount: getNetAmount(dividend),
      ex_date,
      pay_date,
      price,
      units,
      growth: earlier ? InsightsCore.getGrowth([dividend], [earlier]) : null,
      type: InsightsCore.getDividendType(dividend),
      yield: getYield(isin),
    };
  });
  return {
    ...compareTotals({ year, current, previous, yields: yieldsOfMonth }),
    dividends: orderBy(rows, ['pay_date'], ['desc']),
  };
};

const computeYear = (
  ofYear: Stretch<DashboardDividend>,
  input: Input<DashboardDividend>,
): YearInsights => {
  const { year, current, previous, yields } = ofYear;
  const getYield = readYields(yields);
  const paidBefore = groupBy(
    sortBy(previous.paid, [({ pay_date }) => pay_date]),
    ({ isin }) => isin,
  );
  const isUnfinished = year === InsightsCore.getCurrentYear();
  /** The payments of this year so far are compared with as many of the year before. */
  const getEarlier = (isin: string, count: number) =>
    (paidBefore[isin] ?? []).slice(0, isUnfinished ? count : undefined);

  const { ESTIMATED, ANNOUNCED, PAID } = DividendType;
  const rows = [ESTIMATED, ANNOUNCED, PAID].flatMap((type) =>
    Object.entries(groupBy(current[type], ({ isin }) => isin)).map(
      ([isin, payments]): InsightDividend => ({
        ...combineDividendGroup(payments),
        isin,
        type,
        pay_date: '',
        growth:
          type === PAID
            ? InsightsCore.getGrowth(payments, getEarlier(isin, payments.length), year)
            : null,
        yield: getYield(isin),
      }),
    ),
  );
  let months: Record<number, MonthInsights> | undefined;
  return {
    ...compareTotals(ofYear),
    dividends: rows,
    // Calculated only when it's read, because it's slow and few years are opened.
    get byMonth() {
      months ??= Object.fromEntries(
        InsightsCore.getMonthsRange().map((month) => [month, computeMonth(input, year, month)]),
      );
      return months;
    },
  };
};

export const insightsComputations = createInsightsComputations(computeYear);
