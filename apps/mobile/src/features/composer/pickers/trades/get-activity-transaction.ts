import type { TransactionRow } from '@korvane/portfolio';
import type { PostTransaction } from '../../post-form';

/** A trade as a post shows it, at first with its amounts. */
export const getActivityTransaction = (trade: TransactionRow) =>
  ({
    ...trade,
    covered_amount: false,
    prevent_show_amount: false,
    gains: null,
  }) as PostTransaction;
