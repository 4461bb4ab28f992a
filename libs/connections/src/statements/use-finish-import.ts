import { Analytics } from '@korvane/utils';

/** Counts the imports that come to their end. */
export const useFinishImport =
  (finish: (portfolioUuid?: string) => Promise<unknown>) => async (portfolioUuid?: string) => {
    Analytics.log(Analytics.EVENTS.IMPORTED_TRANSACTIONS_PDF);
    await finish(portfolioUuid);
  };
