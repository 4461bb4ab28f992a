import { comparisons } from './comparisons.ts';
import { contents } from './contents.ts';
import { dashboards } from './dashboards.ts';
import { sharing } from './sharing.ts';
import { transactionLists } from './transaction-lists.ts';
import { transactions } from './transactions.ts';

/** Everything about portfolios. */
export const portfolios = [
  comparisons,
  contents,
  dashboards,
  sharing,
  transactionLists,
  transactions,
];
