import { DividendType as RecordType } from '@korvane/gql';
import { dayjs, isNullish, type Nullish } from '@korvane/utils';
import { range } from 'es-toolkit/math';
import {
  DATE_FORMAT,
  getNetAmount,
  getPayMonth,
  getPayYear,
  isPaidDividend,
  type Payment,
} from '../payment';

/** The status of a dividend. */
export const DividendType = {
  /** Confirmed by the company, but not paid yet. */
  ANNOUNCED: 'announced',
  /** Not confirmed yet. */
  ESTIMATED: 'estimated',
  PAID: 'paid',
} as const;
export type DividendType = (typeof DividendType)[keyof typeof DividendType];

export type InsightsRecord = Payment & { dividend_type: RecordType };

/** `amount` is a fraction of the price. */
export type YieldRecord = {
  amount: number | Nullish;
  date: string;
  isin?: string;
  type?: string;
};

const getDividendType = (dividend: InsightsRecord): DividendType => {
  if (dividend.dividend_type === RecordType.FORECASTED) return DividendType.ESTIMATED;
  return isPaidDividend(dividend) ? DividendType.PAID : DividendType.ANNOUNCED;
};

/** The sum after taxes; null if it's 0. */
const getAmount = (dividends: readonly Payment[]) => {
  const known = dividends.filter(({ amount }) => typeof amount === 'number');
  return known.reduce((sum, dividend) => sum + getNetAmount(dividend), 0) || null;
};

/** How much more `a` is than `b`, in percent. */
const getRatio = (a: number | Nullish, b: number | Nullish) =>
  isNullish(a) || isNullish(b) ? null : (a / b - 1) * 100;

/** Calculations for the dividends of instruments and portfolios. Ratios are percentages. */
export const InsightsCore = {
  DATE_FORMAT,
  getAmount,
  getDividendType,
  getRatio,
  getDividendMonth: getPayMonth,
  getDividendYear: getPayYear,
  getMonthFromDate: (date: string) => getPayMonth({ pay_date: date }),
  getYearFromDate: (date: string) => getPayYear({ pay_date: date }),
  getCurrentMonth: () => dayjs().month(),
  getCurrentYear: () => dayjs().year(),
  isFutureDividend: (dividend: Payment) => !isPaidDividend(dividend),
  isPaidDividend: (dividend: InsightsRecord) => getDividendType(dividend) === DividendType.PAID,

  /** Null for future years, because not all of their dividends are known. */
  getGrowth: (current: readonly Payment[], previous: readonly Payment[], year?: number) =>
    year && year > dayjs().year() ? null : getRatio(getAmount(current), getAmount(previous)),

  getTotalYield: (yields: readonly YieldRecord[]) =>
    yields.reduce((sum, { amount }) => sum + (amount ?? 0), 0) * 100 || null,

  /** The months from December to January. */
  getMonthsRange: () => range(11, -1, -1),

  /**
   * This year, at least the five years before it, and all years with a dividend, the newest first.
   */
  getYearsRange(dividends: readonly Payment[], count = 6) {
    const current = dayjs().year();
    const years = dividends.map(getPayYear);
    const newest = years.reduce((one, other) => Math.max(one, other), current);
    const oldest = years.reduce((one, other) => Math.min(one, other), current - count + 1);
    return range(newest, oldest - 1, -1);
  },
};
