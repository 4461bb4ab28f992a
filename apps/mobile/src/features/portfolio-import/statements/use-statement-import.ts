import {
  ConnectivityTracker,
  type ConvertedTransaction,
  useCreateTransactions,
  type useFileImport,
  useFinishImport,
  useImportFiles,
  useImportMethods,
  usePortfolioImportContext,
} from '@korvane/connections';
import { FeatureType } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';
import { useRef, useState } from 'react';
import { finishOnboarding, openPortfolioTab } from '../../../navigation/open-portfolio-tab';
import { useNavigation } from '../../../navigation/use-navigation';
import { useTargetPortfolio } from './use-target-portfolio';

type Files = ReturnType<typeof useFileImport>;

/** Imports the transactions of the chosen files, and then opens the portfolio. */
export const useStatementImport = (
  { activitiesWithCurrency, bankName }: Files[0],
  { onComplete, setImporting }: Files[1],
  slug?: string | null,
) => {
  const { t } = useTranslation();
  const { ifStillHere } = useNavigation();
  const { isOnboarding, portfolioUUID } = usePortfolioImportContext();
  const { getDashboard, show } = useTargetPortfolio({ slug, name: bankName });
  const [duplicates, setDuplicatedTransactions] = useState<ConvertedTransaction[]>([]);

  /** Stays false if all transactions were ignored as duplicates. */
  const hasImported = useRef(false);

  const leave = ifStillHere(isOnboarding ? finishOnboarding : openPortfolioTab);
  const { createTransactions: create, begin, finish } = useCreateTransactions({ getDashboard });
  const finishImport = useFinishImport(async (uuid) => {
    finish();
    try {
      await show(uuid);
      onComplete(portfolioUUID);
      ConnectivityTracker.finished(slug, FeatureType.PDF);
      if (hasImported.current) Toast.success({ text: t('transactions:add_success') });
    } catch (error) {
      Logger.error(error);
      ConnectivityTracker.failed(slug, FeatureType.PDF, error);
    }
    setImporting(false);
    leave();
  });
  const createTransactions: typeof create = async (...request) => {
    const uuid = await create(...request);
    if (uuid) hasImported.current = true;
    return uuid;
  };
  const steps = { createTransactions, finishImport, setDuplicatedTransactions, setImporting };
  const importFiles = useImportFiles(activitiesWithCurrency, { ...steps, begin });
  return { duplicates, importFiles, review: useImportMethods(duplicates, steps) };
};
