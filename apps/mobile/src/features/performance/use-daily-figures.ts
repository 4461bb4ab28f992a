import { useNewDay } from '@korvane/instruments';
import { useRefreshPortfolios } from '@korvane/portfolio';
import { Logger } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useIsOnline } from '../../hooks/use-is-online';

/** Renews what a screen tells of a portfolio when a new day begins, and with it maybe a year. */
export const useDailyFigures = (uuid: string) => {
  const refreshPortfolios = useRefreshPortfolios();
  const isFocused = useIsFocused();
  const isOnline = useIsOnline();
  useNewDay(() => void refreshPortfolios([uuid]).catch(Logger.error), {
    isPossible: isFocused && isOnline,
  });
};
