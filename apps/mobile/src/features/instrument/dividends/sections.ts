/*
 * Builds the yearly sections of the payment list. It sorts the payments from old to new, links
 * each to the one before, sums up each year, and reverses the result at the end.
 */
import { groupBy } from 'es-toolkit/array';
import type { getInstrumentDividends } from './dividends-of';

type Dividend = ReturnType<typeof getInstrumentDividends>[number];

export type DividendRow = Dividend & { prevAmount: number | null };

export interface DividendsSection {
  /** The year. */
  title: string;
  data: DividendRow[];
  totalValue: number;
  prevTotalValue: number | null;
  divYield: number;
}

const sumOf = (list: readonly Dividend[], field: 'amount' | 'yield_amount') =>
  list.reduce((sum, dividend) => sum + (dividend[field] ?? 0), 0);

/** Groups the payments by year, newest first, and adds the amounts to compare them with. */
export const getSections = (dividends: readonly Dividend[]): DividendsSection[] => {
  const sorted = [...dividends].sort((one, other) => (one.pay_date < other.pay_date ? -1 : 1));
  const rows = sorted.map((dividend): DividendRow => {
    // Finds the first payment of the same day, so that payments on one day compare with an earlier
    // day and not with each other.
    const first = sorted.findIndex(({ pay_date }) => pay_date === dividend.pay_date);
    // The earliest day looks up index -1 and gets null; a previous amount of 0 becomes null too.
    return { ...dividend, prevAmount: sorted[first - 1]?.amount || null };
  });
  const years = groupBy(rows, ({ pay_date }) => pay_date.slice(0, 4));
  // Carries the total from year to year. This works because Object.entries lists numeric keys in
  // ascending order.
  let prevTotalValue: number | null = null;
  return Object.entries(years)
    .map(([title, data]) => {
      const totalValue = sumOf(data, 'amount');
      const section = {
        title,
        data: data.reverse(),
        totalValue,
        prevTotalValue,
        divYield: sumOf(data, 'yield_amount'),
      };
      prevTotalValue = totalValue;
      return section;
    })
    .reverse();
};
