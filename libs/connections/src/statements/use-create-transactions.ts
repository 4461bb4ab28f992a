import { useTranslation } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';
import type { ConvertedTransaction } from './conversion';
import { type GetDashboard, UnsureImport, useImportTransactions } from './use-import-transactions';

type Options = { getDashboard: GetDashboard };

export const useCreateTransactions = ({ getDashboard }: Options) => {
  const { t } = useTranslation();
  const { importTransactions, ...progress } = useImportTransactions();

  /**
   * Resolves to the portfolio's uuid when all transactions are saved. Otherwise it shows an error.
   */
  const createTransactions = async (transactions: readonly ConvertedTransaction[]) => {
    try {
      return await importTransactions(transactions, getDashboard);
    } catch (error) {
      Logger.error(error);
      const reason = error instanceof UnsureImport ? 'unsure' : 'incomplete';
      Toast.error({ text: t(`transactions:import_${reason}`) });
      return undefined;
    }
  };

  return { createTransactions, ...progress };
};

export type CreateTransactions = ReturnType<typeof useCreateTransactions>['createTransactions'];
