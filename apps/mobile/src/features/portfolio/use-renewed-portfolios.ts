import { renewInstruments } from '@korvane/instruments';
import { GET_DASHBOARDS, useRefreshPortfolios } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useRefetchFromBackgroundWhenConnected } from '../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../hooks/use-refetch-on-new-day';
import { useRefetchWhenReopened } from '../../hooks/use-refetch-when-reopened';

/**
 * Refetches the portfolios after a long absence and on a new day. The list is refetched as well,
 * because it says which connections have expired.
 */
export const useRenewedPortfolios = (uuids: readonly string[]) => {
  const queryClient = useQueryClient();
  const refreshPortfolios = useRefreshPortfolios();
  const renewList = () => void queryClient.refetchQueries([GET_DASHBOARDS]).catch(Logger.error);
  const renew = () => {
    renewList();
    refreshPortfolios(uuids).catch(Logger.error);
  };

  useRefetchWhenReopened(useIsFocused(), renewList);
  useRefetchFromBackgroundWhenConnected(renew);
  useRefetchOnNewDay(() => {
    renew();
    // A stock split changes the earlier prices of an instrument.
    renewInstruments(queryClient).catch(Logger.error);
  });
};
