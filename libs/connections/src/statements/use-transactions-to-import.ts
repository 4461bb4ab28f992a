import { groupBy, partition } from 'es-toolkit/array';
import { type ImportRequest, separate, type Transactions } from './attempts';
import { useConvertedTransactions, validateTransaction } from './conversion';
import {
  getDuplicatesFromResponse,
  getDuplicatesTransactionsPayload,
  getRepeated,
  useDuplicatedTransactions,
} from './duplicates';
import type { ImportedActivity } from './file-items';

/** Finds out what an unfinished import of these transactions has sent. */
export type Settle = (transactions: Transactions) => Promise<readonly ImportRequest[]>;

/**
 * Returns a function that separates new transactions from possible duplicates. Transactions saved
 * by an unfinished import of the same file are in neither list.
 */
export const useTransactionsToImport = (activities: readonly ImportedActivity[]) => {
  const findDuplicates = useDuplicatedTransactions();
  const transactions = useConvertedTransactions(activities);
  const fileOf = activities.filter(validateTransaction).map(({ file }) => file);

  return async (settle: Settle) => {
    const byFile = groupBy([...transactions.entries()], ([index]) => fileOf[index] ?? '');
    const files = Object.values(byFile).map((entries) => entries.map(([, one]) => one));
    const requests = await settle(transactions);
    const getSent = (isMeant: (request: ImportRequest) => boolean) =>
      requests.filter(isMeant).flatMap((request) => request.transactions);
    const [saved, open] = separate(
      transactions,
      getSent(({ isSaved }) => isSaved === true),
    );
    const [unsure] = separate(
      open,
      getSent(({ isSaved }) => isSaved === undefined),
    );

    const [known] = getDuplicatesFromResponse(await findDuplicates(open), open);
    // Equal lines of one file are separate transactions, also if only some of them were saved.
    const own = getDuplicatesTransactionsPayload(getSent(({ areKnown }) => !areKnown)).payload;
    const [, foreign] = getDuplicatesFromResponse(own.transactions, known);
    const doubtful = new Set([...foreign, ...unsure, ...getRepeated(files)]);
    const [duplicates, transactionsToImport] = partition(open, (one) => doubtful.has(one));
    return {
      duplicates,
      transactionsToImport,
      hasSaved: saved.length > 0,
      isUnsure: unsure.length > 0,
    };
  };
};
