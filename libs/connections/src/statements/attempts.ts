import { keepBySession, type QueryClient } from '@korvane/query';
import { countBy, partition, remove } from 'es-toolkit/array';
import type { ConvertedTransaction } from './conversion';
import { identify } from './duplicates';

export type Transactions = readonly ConvertedTransaction[];

/** The portfolio that gets the transactions. */
export type TargetPortfolio = { id: number; uuid: string };

/** Transactions that are saved together. */
export interface ImportRequest {
  transactions: Transactions;
  /** The idempotency key. */
  key: string;
}

/** What is known of an import until it is finished. */
export interface Attempt {
  /** The uuid of the portfolio that the user has chosen. Without it, the import creates one. */
  chosen?: string;
  target: TargetPortfolio | undefined;
  /** By instrument, the ids of the transactions that the chosen portfolio had before. */
  former: Map<string, readonly number[]>;
  /** The ids of those that it had got since then when the import was last continued. */
  found: readonly number[];
  saved: Transactions;
  /** Possible duplicates, about which the user was asked. */
  asked: Transactions;
  /** The last request that has failed, but may have been carried out, or may still be. */
  doubtful: ImportRequest | undefined;
}

export const createAttempt = (chosen?: string): Attempt => ({
  chosen,
  target: undefined,
  former: new Map(),
  found: [],
  saved: [],
  asked: [],
  doubtful: undefined,
});

const getAttempts = keepBySession((): Attempt[] => []);

const getSent = ({ doubtful, saved }: Attempt) => [...saved, ...(doubtful?.transactions ?? [])];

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
  remove(attempts, (one) => getSent(one).length === 0);
  const isMeant = (one: Attempt) =>
    (chosen ? one.target?.uuid === chosen : !one.chosen) &&
    separate(transactions, getSent(one))[0].length > 0;
  const unfinished = attempts.findLast(isMeant);
  if (unfinished) return unfinished;
  const attempt = createAttempt(chosen);
  attempts.push(attempt);
  return attempt;
};

type Comparable = Parameters<typeof identify>[0] & Pick<ConvertedTransaction, 'price'>;

const toText = (one: Comparable) => `${identify(one)} ${Number(one.price)}`;

/**
 * Separates the listed transactions from the others. There may be equal ones, so each of the list
 * stands for a single one.
 */
export const separate = (transactions: Transactions, listed: readonly Comparable[]) => {
  const counts = countBy(listed, toText);
  return partition(transactions, (transaction) => {
    const text = toText(transaction);
    const count = counts[text] ?? 0;
    counts[text] = count - 1;
    return count > 0;
  });
};
