import type { TransactionRow } from '@korvane/portfolio';
import type { PostTransaction } from '../../post-form';

/**
 * A trade as a post shows it. Its amount is hidden at first, because readers who know the shares of
 * all positions could calculate the whole portfolio from it.
 */
export const getActivityTransaction = (trade: TransactionRow) =>
  ({
    ...trade,
    covered_amount: true,
    prevent_show_amount: false,
    gains: null,
  }) as PostTransaction;
