import type { ConvertedTransaction } from './conversion';
import type { Activity } from './file-items';

/**
 * The statement line of each transaction. It stays the same when files are added or removed between
 * two attempts.
 */
const lines = new WeakMap<ConvertedTransaction, Activity>();

/** Lines that are saved already. After a failure, only the others are sent again. */
const saved = new WeakSet<Activity | ConvertedTransaction>();

const getLine = (transaction: ConvertedTransaction) => lines.get(transaction) ?? transaction;

export const rememberLine = (transaction: ConvertedTransaction, line: Activity) => {
  lines.set(transaction, line);
  return transaction;
};

export const isSaved = (transaction: ConvertedTransaction) => saved.has(getLine(transaction));

export const markSaved = (transactions: readonly ConvertedTransaction[]) => {
  for (const transaction of transactions) saved.add(getLine(transaction));
};

/**
 * Lines that may be saved already, because the answer was lost. The user decides whether to send
 * them again.
 */
const unsure = new WeakSet<Activity | ConvertedTransaction>();

export const isUnsure = (transaction: ConvertedTransaction) => unsure.has(getLine(transaction));

export const markUnsure = (transactions: readonly ConvertedTransaction[]) => {
  for (const transaction of transactions) unsure.add(getLine(transaction));
};
