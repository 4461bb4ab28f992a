import { dayjs, isNullish, type Nullish } from '@korvane/utils';
import { sumBy } from 'es-toolkit/math';
import { DATE_FORMAT, getNetAmount, getPayYear, type Payment } from './payment';

/** The periods for which the growth of an instrument's dividends is shown. */
export const CAGR_PERIOD = { ONE: '1y', THREE: '3y', FIVE: '5y', TEN: '10y' } as const;
export type CagrPeriod = (typeof CAGR_PERIOD)[keyof typeof CAGR_PERIOD];
export const CAGR_PERIODS: readonly CagrPeriod[] = Object.values(CAGR_PERIOD);
export const CAGR_PERIOD_YEARS: Record<CagrPeriod, number> = {
  '1y': 1,
  '3y': 3,
  '5y': 5,
  '10y': 10,
};

/** The dividends paid until today, and those of the last twelve months (`ttm`). */
export const getPaidTotals = <Dividend extends Payment>(dividends: readonly Dividend[]) => {
  const today = dayjs().format(DATE_FORMAT);
  const yearAgo = dayjs().subtract(1, 'year').format(DATE_FORMAT);
  const paid = dividends.filter(({ pay_date }) => pay_date <= today);
  const ttmPaid = paid.filter(({ pay_date }) => pay_date > yearAgo);
  return {
    paid,
    ttmPaid,
    total: sumBy(paid, getNetAmount),
    totalBrutto: sumGross(paid),
    ttm: sumBy(ttmPaid, getNetAmount),
  };
};

/** The quotient; null if it isn't a finite number. */
export const getRatio = (a: number | Nullish, b: number | Nullish) =>
  toFinite((a ?? Number.NaN) / (b ?? Number.NaN));

export const getTtmYield = getRatio;
export const getTtmYOC = getRatio;

export const getAnnualizedYield = (total: number, value: number | Nullish, years: number) =>
  toFinite(total / (value ?? Number.NaN) / years);
export const getAnnualizedYOC = getAnnualizedYield;

/** The compound annual growth rate, as a fraction. */
export const getCAGR = (end: number | Nullish, begin: number | Nullish, years: number) =>
  isNullish(end) || isNullish(begin) ? null : toFinite((end / begin) ** (1 / years) - 1);

/**
 * The sums paid in the last complete year (`ev`) and in the first one (`bv`), and the number of
 * years between them, both included. With periods, also the sums paid that many years before the
 * last one.
 */
export function getEdgeValues(
  dividends: readonly Payment[],
  withPeriods: true,
): EdgeValues & Record<CagrPeriod, number>;
export function getEdgeValues(dividends: readonly Payment[], withPeriods?: false): EdgeValues;
export function getEdgeValues(dividends: readonly Payment[], withPeriods = false) {
  const { beginningYear, endingYear, numberOfYears } = getEdgeYears(dividends);
  if (endingYear === null || beginningYear === null) return { ev: 0, bv: 0, numberOfYears };
  const sumOf = (year: number) =>
    sumGross(dividends.filter((dividend) => getPayYear(dividend) === year));
  const periods = withPeriods ? CAGR_PERIODS : [];
  return {
    ev: sumOf(endingYear),
    bv: sumOf(beginningYear),
    numberOfYears,
    ...Object.fromEntries(
      periods.map((period) => [period, sumOf(endingYear - CAGR_PERIOD_YEARS[period])]),
    ),
  };
}

type EdgeValues = { ev: number; bv: number; numberOfYears: number };

/** The current year isn't complete, so it's never the last one. */
function getEdgeYears(dividends: readonly Payment[]) {
  if (dividends.length === 0) return { numberOfYears: 0, endingYear: null, beginningYear: null };
  const years = dividends.map(getPayYear);
  const first = years.reduce((one, other) => Math.min(one, other));
  const latest = years.reduce((one, other) => Math.max(one, other));
  const endingYear = Math.min(dayjs().year() - 1, latest);
  return {
    endingYear,
    beginningYear: Math.min(first, endingYear - 1),
    numberOfYears: Math.max(endingYear - first + 1, 0),
  };
}

function sumGross(dividends: readonly Payment[]) {
  return sumBy(dividends, ({ amount }) => amount);
}

function toFinite(value: number) {
  return Number.isFinite(value) ? value : null;
}
