import { useRefreshPortfolios } from '@korvane/portfolio';
import { Logger } from '@korvane/utils';
import { useRefetchOnNewDay } from '../../../hooks/use-refetch-on-new-day';

/** Renews what a screen tells of a portfolio when a new day begins, and with it maybe a year. */
export const useDailyFigures = (uuid: string) => {
  const refreshPortfolios = useRefreshPortfolios();
  useRefetchOnNewDay(() => void refreshPortfolios([uuid]).catch(Logger.error));
};
