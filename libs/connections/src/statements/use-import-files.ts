import { useTranslation } from '@korvane/translations';
import { Logger, Toast, useOneAtATime } from '@korvane/utils';
import type { ConvertedTransaction } from './conversion';
import { validateTransaction } from './conversion';
import type { ImportedActivity } from './file-items';
import type { CreateTransactions } from './use-create-transactions';
import { type Begin, useTransactionsToImport } from './use-transactions-to-import';

type Options = {
  createTransactions: CreateTransactions;
  /** Leaves the screen. It stays covered until then. */
  finishImport: (uuid?: string) => Promise<unknown>;
  setDuplicatedTransactions: (transactions: ConvertedTransaction[]) => void;
  setImporting: (isImporting: boolean) => void;
  begin: Begin;
};

/**
 * Returns the press handler of the import button. It saves new transactions and lets the user
 * review duplicates.
 */
export const useImportFiles = (
  activities: readonly ImportedActivity[],
  { createTransactions, finishImport, setDuplicatedTransactions, setImporting, begin }: Options,
) => {
  const { t } = useTranslation();
  const findTransactions = useTransactionsToImport(activities);
  const alone = useOneAtATime();

  /** Resolves to whether the screen is left. */
  const run = async () => {
    if (!activities.some(validateTransaction)) {
      Toast.error({ text: t('transactions:wrong_document') });
      return false;
    }
    const { duplicates, hasSaved, isUnsure, transactionsToImport } = await findTransactions(begin);
    let uuid: string | undefined;
    if (transactionsToImport.length > 0 || hasSaved) {
      uuid = await createTransactions(transactionsToImport);
      if (!uuid) return false;
    }
    if (duplicates.length > 0) {
      if (isUnsure) Toast.error({ text: t('transactions:import_unsure') });
      setDuplicatedTransactions(duplicates);
      return false;
    }
    await finishImport(uuid);
    return true;
  };

  const runCovered = async () => {
    setImporting(true);
    try {
      if (await run()) return;
    } catch (error) {
      Logger.error(error);
      Toast.error();
    }
    setImporting(false);
  };
  return () => alone(runCovered);
};
