import { groupBy, partition } from 'es-toolkit/array';
import { useConvertedTransactions, validateTransaction } from './conversion';
import { getDuplicatesFromResponse, getRepeated, useDuplicatedTransactions } from './duplicates';
import type { ImportedActivity } from './file-items';
import { isSaved, isUnsure } from './saved-lines';

/**
 * Returns a function that separates new transactions from possible duplicates. Transactions saved
 * by earlier attempts are in neither list.
 */
export const useTransactionsToImport = (activities: readonly ImportedActivity[]) => {
  const findDuplicates = useDuplicatedTransactions();
  const transactions = useConvertedTransactions(activities);
  const files = activities.filter(validateTransaction).map(({ file }) => file);

  return async () => {
    const byFile = groupBy([...transactions.entries()], ([index]) => files[index] ?? '');
    const repeated = getRepeated(
      Object.values(byFile).map((entries) => entries.map(([, transaction]) => transaction)),
    );
    const open = transactions.filter((transaction) => !isSaved(transaction));
    const [known] = getDuplicatesFromResponse(await findDuplicates(open), open);
    const held = new Set(known);
    const [duplicates, transactionsToImport] = partition(
      open,
      (transaction) => held.has(transaction) || repeated.has(transaction) || isUnsure(transaction),
    );
    return { duplicates, transactionsToImport };
  };
};
