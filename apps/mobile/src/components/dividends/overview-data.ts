import { getNetAmount, isPaidDividend, isPaidDividends, type Payment } from '@korvane/dividends';
import { dayjs } from '@korvane/utils';
import { groupBy, orderBy } from 'es-toolkit/array';
import { sumBy } from 'es-toolkit/math';

export type OverviewDividend = Payment & { isin: string };

export type OverviewMonth<Dividend extends OverviewDividend = OverviewDividend> = {
  /** Such as "Apr 26". */
  month: string;
  dividends: (Dividend & { announced: boolean })[];
  /** Whether none of the dividends has been paid. */
  announced: boolean;
  /** After taxes. */
  total: number;
};

/** The next months with dividends and the latest ones, newest first. */
export const getDividendsOverviewData = <Dividend extends OverviewDividend>(
  dividends: readonly Dividend[],
  count = 4,
  language = dayjs.locale(),
): OverviewMonth<Dividend>[] => {
  const newestFirst = orderBy(dividends, ['pay_date'], ['desc']);
  const months = Object.values(groupBy(newestFirst, ({ pay_date }) => pay_date.slice(0, 7)));
  const paid = months.filter(isPaidDividends);
  const future = months.filter((month) => !isPaidDividends(month));
  const shownPaid = paid.slice(0, future.length > 0 ? count - 1 : count);
  const shownFuture = future.slice(Math.max(future.length - count + shownPaid.length, 0));

  return [...shownFuture, ...shownPaid].map((month) => ({
    month: dayjs(month[0]?.pay_date).locale(language).format('MMM YY'),
    dividends: month.map((dividend) => ({ ...dividend, announced: !isPaidDividend(dividend) })),
    announced: !isPaidDividends(month),
    total: sumBy(month, getNetAmount),
  }));
};
