import { useTranslation } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';
import type { ConvertedTransaction } from './conversion';
import {
  type GetDashboard,
  type ImportOptions,
  UnsureImport,
  useImportTransactions,
} from './use-import-transactions';

type Options = { getDashboard: GetDashboard };

export const useCreateTransactions = ({ getDashboard }: Options) => {
  const { t } = useTranslation();
  const { importTransactions, ...progress } = useImportTransactions();

  /**
   * Resolves to the portfolio's uuid when all transactions are saved. Otherwise it shows an error.
   */
  const createTransactions = async (
    transactions: readonly ConvertedTransaction[],
    options?: ImportOptions,
  ) => {
    try {
      return await importTransactions(transactions, getDashboard, options);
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
