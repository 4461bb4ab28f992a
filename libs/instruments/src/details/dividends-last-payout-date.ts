/*
 * Finds the last payout date in a list of dividends.
 */
import { dayjs, formatDate } from '@korvane/utils';
import { maxBy } from 'es-toolkit/array';

/** The formatted date of the latest payment. */
export const getDividendsLastPayoutDate = (
  dividends: readonly { pay_date: string }[],
  language?: string,
) => {
  // An invalid date has the value NaN, which can't be compared. If no valid date is left, the
  // result is null.
  const dates = dividends.map(({ pay_date }) => dayjs(pay_date)).filter((date) => date.isValid());
  const latest = maxBy(dates, (date) => date.valueOf());
  return latest ? formatDate(latest, 'dateInNumbers', language) : null;
};
