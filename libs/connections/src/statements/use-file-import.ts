import { type Currency, DashboardKind } from '@korvane/gql';
import { isAggregated } from '@korvane/portfolio';
import { Analytics } from '@korvane/utils';
import { useMemo, useState } from 'react';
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
  /** Counts where a statement names none. */
  currency: Currency;
  defaultFileItems?: FileItem[];
  /** The portfolio to fill; without one, a new one begins. */
  dashboardUuid?: string;
};

/** The files that somebody has chosen, and what is in them. */
export const useFileImport = ({ currency, defaultFileItems, dashboardUuid }: Options) => {
  const [{ fileItems, isValidFiles }, actions] = useFileUploader(defaultFileItems);
  const [isImporting, setImporting] = useState(false);
  // What becomes of them has to remain the same as well.
  const activitiesWithCurrency = useMemo(
    () => getActivitiesWithCurrency(fileItems, currency),
    [fileItems, currency],
  );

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
