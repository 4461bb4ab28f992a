import { difference, groupBy, partition } from 'es-toolkit/array';
import { separate } from './attempts';
import { useConvertedTransactions, validateTransaction } from './conversion';
import {
  getDuplicatesFromResponse,
  getDuplicatesTransactionsPayload,
  getRepeated,
  useDuplicatedTransactions,
} from './duplicates';
import type { ImportedActivity } from './file-items';
import type { useImportTransactions } from './use-import-transactions';

export type Begin = ReturnType<typeof useImportTransactions>['begin'];

/**
 * Returns a function that separates new transactions from possible duplicates. Transactions saved
 * by an unfinished import of the same file are in neither list.
 */
export const useTransactionsToImport = (activities: readonly ImportedActivity[]) => {
  const findDuplicates = useDuplicatedTransactions();
  const transactions = useConvertedTransactions(activities);
  const fileOf = activities.filter(validateTransaction).map(({ file }) => file);

  return async (begin: Begin) => {
    const byFile = groupBy([...transactions.entries()], ([index]) => fileOf[index] ?? '');
    const files = Object.values(byFile).map((entries) => entries.map(([, one]) => one));
    const { attempt, saved, unsure } = await begin(transactions);
    const open = difference(transactions, saved);

    const [known] = getDuplicatesFromResponse(await findDuplicates(open), open);
    // Equal lines of one file are separate transactions, also if only some of them were saved.
    const [, own] = separate(saved, attempt.asked);
    const { payload } = getDuplicatesTransactionsPayload(own);
    const [, foreign] = getDuplicatesFromResponse(payload.transactions, known);
    const doubtful = new Set([...foreign, ...unsure, ...getRepeated(files)]);
    const [duplicates, transactionsToImport] = partition(open, (one) => doubtful.has(one));
    attempt.asked = [...attempt.asked, ...duplicates];
    return {
      duplicates,
      transactionsToImport,
      hasSaved: saved.length > 0,
      isUnsure: unsure.length > 0,
    };
  };
};
