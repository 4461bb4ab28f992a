import { groupBy, sortBy } from 'es-toolkit/array';
import { hasTime } from './day-moments';
import { type ConfigType, dayjs } from './dayjs';

/** The units of a time difference. dayjs and the translation keys use these names. */
export const DiffPeriod = {
  YEARS: 'years',
  MONTHS: 'months',
  WEEKS: 'weeks',
  DAYS: 'days',
  HOURS: 'hours',
  MINUTES: 'minutes',
  SECONDS: 'seconds',
} as const;
export type DiffPeriod = (typeof DiffPeriod)[keyof typeof DiffPeriod];

/** From the largest unit to the smallest. */
export const DIFF_PERIODS = Object.values(DiffPeriod);

const EXACT_PERIODS = [DiffPeriod.DAYS, DiffPeriod.HOURS, DiffPeriod.MINUTES, DiffPeriod.SECONDS];

/**
 * Whole units between two dates, negative if the second is earlier. A missing date counts as now.
 */
export const getDiffByPeriod = (
  from?: ConfigType,
  to?: ConfigType,
  unit: DiffPeriod = DiffPeriod.DAYS,
): number => dayjs(to).diff(dayjs(from), unit);

/** The difference in whole days. If it's less than a day, in hours, minutes or seconds. */
export const getPeriod = (from?: ConfigType, to?: ConfigType) => {
  for (const period of EXACT_PERIODS) {
    const range = getDiffByPeriod(from, to, period);
    if (range !== 0) return { range, period };
  }
  return { range: 0, period: DiffPeriod.SECONDS };
};

/**
 * The time between a purchase and a sale, as in `getPeriod`. Days are counted by the calendar. Less
 * than a day is only given in hours if both trades have a time.
 */
export const getHoldingPeriod = (bought?: ConfigType, sold?: ConfigType) => {
  const exact = getPeriod(bought, sold);
  const isInDays = exact.period === DiffPeriod.DAYS || !hasTime(bought) || !hasTime(sold);
  const days = getDiffByPeriod(dayjs(bought).startOf('day'), dayjs(sold).startOf('day'));
  const { range, period } = isInDays ? { range: days, period: DiffPeriod.DAYS } : exact;
  // On the day of the purchase, a sale can have an earlier time.
  return { range: Math.max(range, 0), period };
};

/** The difference in the largest unit of which at least one has passed. */
export const getDatesDiff = (
  from?: ConfigType,
  to?: ConfigType,
): [amount: number, unit: DiffPeriod] => {
  for (const unit of DIFF_PERIODS) {
    const amount = getDiffByPeriod(from, to, unit);
    if (amount > 0) return [amount, unit];
  }
  return [0, DiffPeriod.SECONDS];
};

/**
 * Groups records by the month of their date, and sorts groups and records from the newest. The date
 * of a group is the current day and time in its month.
 */
export const getElementsGroupedByMonth = <
  Field extends string,
  T extends Record<Field, ConfigType>,
>(
  elements: readonly T[],
  field: Field,
) => {
  const newestFirst = sortBy(elements, [(element) => -dayjs(element[field]).valueOf()]);
  const months = groupBy(newestFirst, (element) => dayjs(element[field]).format('YYYY-MM'));
  return Object.values(months).map((group) => {
    const newest = dayjs(group[0]?.[field]);
    const date = dayjs().year(newest.year()).month(newest.month()).valueOf();
    return { date, elements: group };
  });
};
