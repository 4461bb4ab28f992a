import { useTranslation } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';
import type { ConvertedTransaction } from './conversion';
import { type TargetPortfolio, useImportTransactions } from './use-import-transactions';

type Options = {
  /** Creates the portfolio if it isn't there yet. */
  getDashboard: () => Promise<TargetPortfolio>;
};

export const useCreateTransactions = ({ getDashboard }: Options) => {
  const { t } = useTranslation();
  const { importTransactions, settle } = useImportTransactions();

  /** Answers with the portfolio's uuid once all are booked; otherwise it says that some are missing. */
  const createTransactions = async (transactions: readonly ConvertedTransaction[]) => {
    try {
      const dashboard = await getDashboard();
      await importTransactions(transactions, dashboard);
      return dashboard.uuid;
    } catch (error) {
      Logger.error(error);
      Toast.error({ text: t('transactions:import_incomplete') });
      return undefined;
    }
  };

  return { createTransactions, settle };
};

export type CreateTransactions = ReturnType<typeof useCreateTransactions>['createTransactions'];
