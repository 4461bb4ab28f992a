import { dayjs } from '@korvane/utils';
import { maxBy } from 'es-toolkit/array';

/** The day of the latest payment, as a text. */
export const getDividendsLastPayoutDate = (dividends: readonly { pay_date: string }[]) => {
  const dates = dividends.map(({ pay_date }) => dayjs(pay_date)).filter((date) => date.isValid());
  return maxBy(dates, (date) => date.valueOf())?.format('DD.MM.YYYY') ?? null;
};
