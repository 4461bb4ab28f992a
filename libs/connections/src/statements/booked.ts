import type { ConvertedTransaction } from './conversion';

/**
 * What stands in a portfolio already. Who tries again after a failure sends only the rest, however
 * often.
 */
const booked = new WeakSet<ConvertedTransaction>();

export const isBooked = (transaction: ConvertedTransaction) => booked.has(transaction);

export const markBooked = (transactions: readonly ConvertedTransaction[]) => {
  for (const transaction of transactions) booked.add(transaction);
};
