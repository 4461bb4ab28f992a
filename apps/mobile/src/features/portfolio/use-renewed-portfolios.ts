import { renewInstruments } from '@korvane/instruments';
import { GET_DASHBOARDS, useRefreshPortfolios } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useRefetchFromBackgroundWhenConnected } from '../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../hooks/use-refetch-on-new-day';
import { useRefetchWhenReopened } from '../../hooks/use-refetch-when-reopened';

/**
 * Renews the portfolios after a long absence, and when a new day has begun. Their list tells of
 * connections that have run out since.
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
    // After a split, older prices are of other units.
    renewInstruments(queryClient).catch(Logger.error);
  });
};
