import { renewInstruments } from '@korvane/instruments';
import { GET_DASHBOARDS, useLookAgain, useRefreshPortfolios } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { EVERY_RETURN } from '../../hooks/use-foreground-transition';
import { useRefetchFromBackgroundWhenConnected } from '../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../hooks/use-refetch-on-new-day';
import { useRefetchWhenReopened } from '../../hooks/use-refetch-when-reopened';

/**
 * Refetches the portfolios after a long absence and on a new day. The list is refetched as well,
 * because it says which connections have expired. After a short absence, the portfolio that is shown
 * is only checked for changes.
 */
export const useRenewedPortfolios = (uuids: readonly string[], shown = '') => {
  const queryClient = useQueryClient();
  const refreshPortfolios = useRefreshPortfolios();
  const renewList = () => void queryClient.refetchQueries([GET_DASHBOARDS]).catch(Logger.error);
  const renew = () => {
    renewList();
    refreshPortfolios(uuids).catch(Logger.error);
  };

  useRefetchWhenReopened(useIsFocused(), renewList);
  useRefetchFromBackgroundWhenConnected(renew);
  // After a long absence, this does nothing, because everything is being refetched already.
  useRefetchFromBackgroundWhenConnected(useLookAgain(shown), EVERY_RETURN);
  useRefetchOnNewDay(() => {
    renew();
    // A stock split changes the earlier prices of an instrument.
    renewInstruments(queryClient).catch(Logger.error);
  });
};
