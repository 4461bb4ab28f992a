import { dayjs } from '@korvane/utils';
import { groupBy, sortBy, uniqBy } from 'es-toolkit/array';
import type { TransactionRow } from '../record/dashboard-record';
import { OVERVIEW_LIMIT } from '../vocabulary/transactions';
import { getTransactionMonth } from './texts';

/** The rows as they are shown: newest first, and only the first few in an overview. */
export const getOrderedTransactions = (rows: readonly TransactionRow[], isOverview = false) =>
  sortBy(
    uniqBy(isOverview ? rows.slice(0, OVERVIEW_LIMIT) : rows, ({ id }) => id),
    [({ timestamp }) => -dayjs(timestamp).valueOf()],
  );

/** Groups ordered rows by month. The title of a section is the time of its first row. */
export const getGroupedTransactionSections = (rows: readonly TransactionRow[]) =>
  Object.values(groupBy(rows, getMonth)).map((data) => {
    const title = data[0]?.timestamp ?? '';
    return { key: getTransactionMonth(title), title, data };
  });

/** Faster than the name of the month, since there may be thousands of rows. */
const getMonth = ({ timestamp }: TransactionRow) => {
  const date = dayjs(timestamp);
  return `${date.year()}-${date.month()}`;
};
