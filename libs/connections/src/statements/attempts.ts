import { keepBySession, type QueryClient } from '@korvane/query';
import { countBy, partition, remove } from 'es-toolkit/array';
import type { ConvertedTransaction } from './conversion';

export type Transactions = readonly ConvertedTransaction[];

/** The portfolio that gets the transactions. */
export type TargetPortfolio = { id: number; uuid: string };

/** A request that has saved its transactions, or may still do so. */
export interface ImportRequest {
  transactions: Transactions;
  /** Its idempotency key. */
  key: string;
  /**
   * The transactions are known duplicates, so a search for duplicates can't tell whether they were
   * saved.
   */
  areKnown?: boolean;
  /** False if the request can be repeated, undefined if the user has to decide about it. */
  isSaved?: boolean;
}

/** What is known of an import until it is finished. */
export interface Attempt {
  /** The uuid of the portfolio that the user has chosen. Without it, the import creates one. */
  chosen?: string;
  target?: TargetPortfolio;
  requests: ImportRequest[];
  /** The number of transactions that the portfolio had before. Undefined if it wasn't loaded. */
  formerSize?: number;
}

const getAttempts = keepBySession((): Attempt[] => []);

/**
 * Returns the unfinished attempt that has sent some of these transactions, or begins a new one. A
 * file that is read again consists of new objects, and may have further lines since, so contents are
 * compared.
 */
export const getAttempt = (
  queryClient: QueryClient,
  transactions: Transactions,
  chosen?: string,
) => {
  const attempts = getAttempts(queryClient);
  remove(attempts, ({ requests }) => requests.length === 0);
  const isMeant = (one: Attempt) =>
    (chosen ? one.target?.uuid === chosen : !one.chosen) &&
    one.requests.some((request) => separate(transactions, request.transactions)[0].length > 0);
  const unfinished = attempts.findLast(isMeant);
  if (unfinished) return unfinished;
  const attempt: Attempt = { chosen, requests: [] };
  attempts.push(attempt);
  return attempt;
};

const toText = (transaction: ConvertedTransaction) => JSON.stringify(transaction);

/**
 * Separates the listed transactions from the others. A file may contain equal ones, so each of the
 * list stands for a single one.
 */
export const separate = (transactions: Transactions, listed: Transactions) => {
  const counts = countBy(listed, toText);
  return partition(transactions, (transaction) => {
    const text = toText(transaction);
    const count = counts[text] ?? 0;
    counts[text] = count - 1;
    return count > 0;
  });
};
