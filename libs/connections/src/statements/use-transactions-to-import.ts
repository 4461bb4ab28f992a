import { groupBy, partition } from 'es-toolkit/array';
import { type ImportRequest, separate } from './attempts';
import {
  type ConvertedTransaction,
  useConvertedTransactions,
  validateTransaction,
} from './conversion';
import {
  getDuplicatesFromResponse,
  getDuplicatesTransactionsPayload,
  getRepeated,
  useDuplicatedTransactions,
} from './duplicates';
import type { ImportedActivity } from './file-items';

/** Finds out what an unfinished import of one of the files has sent. */
export type Settle = (
  files: readonly (readonly ConvertedTransaction[])[],
) => Promise<readonly ImportRequest[]>;

/**
 * Returns a function that separates new transactions from possible duplicates. Transactions saved
 * by an unfinished import of the same files are in neither list.
 */
export const useTransactionsToImport = (activities: readonly ImportedActivity[]) => {
  const findDuplicates = useDuplicatedTransactions();
  const transactions = useConvertedTransactions(activities);
  const fileOf = activities.filter(validateTransaction).map(({ file }) => file);

  return async (settle: Settle) => {
    const byFile = groupBy([...transactions.entries()], ([index]) => fileOf[index] ?? '');
    const files = Object.values(byFile).map((entries) => entries.map(([, one]) => one));
    const requests = await settle(files);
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
    return { duplicates, transactionsToImport, hasSaved: saved.length > 0 };
  };
};
