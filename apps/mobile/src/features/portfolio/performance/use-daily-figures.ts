import { useRefreshPortfolios } from '@korvane/portfolio';
import { Logger } from '@korvane/utils';
import { useRefetchOnNewDay } from '../../../hooks/use-refetch-on-new-day';

/** Refetches the figures of a portfolio when a new day begins. */
export const useDailyFigures = (uuid: string) => {
  const refreshPortfolios = useRefreshPortfolios();
  useRefetchOnNewDay(() => void refreshPortfolios([uuid]).catch(Logger.error));
};
