import { type Currency, DashboardKind } from '@korvane/gql';
import { isAggregated } from '@korvane/portfolio';
import { Analytics } from '@korvane/utils';
import { useState } from 'react';
import {
  type FileItem,
  getActivitiesWithCurrency,
  getBankName,
  getIsValidFiles,
} from './file-items';

export const useFileUploader = (initialItems: FileItem[] = []) => {
  const [fileItems, setFileItems] = useState(initialItems);
  const actions = {
    setFileItems,
    onDeleteAllFiles: () => setFileItems([]),
    onDeleteSingleFile: (index: number) =>
      setFileItems((items) => items.filter((_, other) => other !== index)),
  };
  return [{ fileItems, isValidFiles: getIsValidFiles(fileItems) }, actions] as const;
};

type Options = {
  /** Used for lines without a currency. */
  currency: Currency;
  defaultFileItems?: FileItem[];
  /** The portfolio that gets the transactions. Without it, a new one is created. */
  dashboardUuid?: string;
};

/** The selected files and their lines. */
export const useFileImport = ({ currency, defaultFileItems, dashboardUuid }: Options) => {
  const [{ fileItems, isValidFiles }, actions] = useFileUploader(defaultFileItems);
  const [isImporting, setImporting] = useState(false);
  const activitiesWithCurrency = getActivitiesWithCurrency(fileItems, currency);

  const onComplete = (portfolioUuid?: string) =>
    Analytics.log(Analytics.EVENTS.PORTFOLIO_CONNECTED, {
      connection_type: DashboardKind.IMPORT,
      existing: Boolean(portfolioUuid),
      renewal: false,
    });

  const state = {
    activitiesWithCurrency,
    bankName: getBankName(activitiesWithCurrency),
    fileItems,
    importDisabled:
      fileItems.length === 0 || !isValidFiles || isImporting || isAggregated(dashboardUuid ?? ''),
    isImporting,
    isValidFiles,
  };
  return [state, { ...actions, setImporting, onComplete }] as const;
};
