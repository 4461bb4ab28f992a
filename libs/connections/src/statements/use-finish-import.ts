import { Analytics } from '@korvane/utils';

/** Reports completed imports to analytics. */
export const useFinishImport =
  (finish: (portfolioUuid?: string) => Promise<unknown>) => async (portfolioUuid?: string) => {
    Analytics.log(Analytics.EVENTS.IMPORTED_TRANSACTIONS_PDF);
    await finish(portfolioUuid);
  };
