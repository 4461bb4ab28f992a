import type { TransactionRow } from '@korvane/portfolio';
import type { PostTransaction } from '../../post-form';

/**
 * A trade as a post shows it. Its amount is hidden at first: where the shares of all positions are
 * known, it would reveal every other amount of the portfolio.
 */
export const getActivityTransaction = (trade: TransactionRow) =>
  ({
    ...trade,
    covered_amount: true,
    prevent_show_amount: false,
    gains: null,
  }) as PostTransaction;
