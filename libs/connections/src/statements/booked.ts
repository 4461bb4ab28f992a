import type { ConvertedTransaction } from './conversion';
import type { Activity } from './file-items';

/** Where each was read. That stays the same when other files join or leave between two tries. */
const lines = new WeakMap<ConvertedTransaction, Activity>();

/**
 * What stands in a portfolio already. Who tries again after a failure sends only the rest, however
 * often.
 */
const booked = new WeakSet<Activity | ConvertedTransaction>();

const getLine = (transaction: ConvertedTransaction) => lines.get(transaction) ?? transaction;

export const rememberLine = (transaction: ConvertedTransaction, line: Activity) => {
  lines.set(transaction, line);
  return transaction;
};

export const isBooked = (transaction: ConvertedTransaction) => booked.has(getLine(transaction));

export const markBooked = (transactions: readonly ConvertedTransaction[]) => {
  for (const transaction of transactions) booked.add(getLine(transaction));
};

/** What may stand in a portfolio already: an answer got lost. The user decides about it. */
const unsure = new WeakSet<Activity | ConvertedTransaction>();

export const isUnsure = (transaction: ConvertedTransaction) => unsure.has(getLine(transaction));

export const markUnsure = (transactions: readonly ConvertedTransaction[]) => {
  for (const transaction of transactions) unsure.add(getLine(transaction));
};
