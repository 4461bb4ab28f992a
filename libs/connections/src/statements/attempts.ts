import type { QueryClient } from '@korvane/query';
import { countBy, partition, unionWith } from 'es-toolkit/array';
import { isEqual } from 'es-toolkit/predicate';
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
  files: readonly Transactions[];
  /** The uuid of the portfolio that the user has chosen. Without it, the import creates one. */
  chosen?: string;
  target?: TargetPortfolio;
  requests: ImportRequest[];
  /** The number of transactions that the portfolio had before. Undefined if it wasn't loaded. */
  formerSize?: number;
}

/** By session: they outlast their screens, but the next member gets none of them. */
const attempts = new WeakMap<object, readonly Attempt[]>();

/**
 * Returns the unfinished attempt to import one of these files, or begins a new one. A file that is
 * read again consists of new objects, so contents are compared.
 */
export const getAttempt = (
  queryClient: QueryClient,
  { files, chosen }: Pick<Attempt, 'files' | 'chosen'>,
) => {
  const session = queryClient.getSession();
  const unfinished = (attempts.get(session) ?? []).filter(({ requests }) => requests.length > 0);
  const isSame = (one: Attempt) =>
    (chosen ? one.target?.uuid === chosen : !one.chosen) &&
    one.files.some((file) => files.some((other) => isEqual(file, other)));
  const attempt: Attempt = unfinished.findLast(isSame) ?? { files, chosen, requests: [] };
  attempt.files = unionWith(attempt.files, files, isEqual);
  attempts.set(session, [...unfinished.filter((other) => other !== attempt), attempt]);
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
