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
  /** Creates the portfolio if it isn't there yet. */
  getDashboard: () => Promise<TargetPortfolio>;
};

export const useCreateTransactions = ({ getDashboard }: Options) => {
  const { t } = useTranslation();
  const { importTransactions, settle } = useImportTransactions();

  /** Answers with the portfolio's uuid once all are booked; otherwise it says that some are missing. */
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
