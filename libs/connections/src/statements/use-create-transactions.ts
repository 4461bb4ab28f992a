import { useTranslation } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';
import type { ConvertedTransaction } from './conversion';
import {
  type ImportOptions,
  type TargetPortfolio,
  UnsureImport,
  useImportTransactions,
} from './use-import-transactions';

type Options = {
  /** Returns the portfolio, and creates it if necessary. */
  getDashboard: () => Promise<TargetPortfolio>;
};

export const useCreateTransactions = ({ getDashboard }: Options) => {
  const { t } = useTranslation();
  const { importTransactions, settle } = useImportTransactions();

  /**
   * Resolves to the portfolio's uuid when all transactions are saved. Otherwise it shows an error.
   */
  const createTransactions = async (
    transactions: readonly ConvertedTransaction[],
    options?: ImportOptions,
  ) => {
    try {
      const dashboard = await getDashboard();
      await importTransactions(transactions, dashboard, options);
      return dashboard.uuid;
    } catch (error) {
      Logger.error(error);
      const reason = error instanceof UnsureImport ? 'unsure' : 'incomplete';
      Toast.error({ text: t(`transactions:import_${reason}`) });
      return undefined;
    }
  };

  return { createTransactions, settle };
};

export type CreateTransactions = ReturnType<typeof useCreateTransactions>['createTransactions'];
