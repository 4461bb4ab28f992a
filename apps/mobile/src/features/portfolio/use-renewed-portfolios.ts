import { renewInstruments } from '@korvane/instruments';
import { useRefreshPortfolios } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useRefetchFromBackgroundWhenConnected } from '../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../hooks/use-refetch-on-new-day';

/** Renews the portfolios after a long absence, and when a new day has begun. */
export const useRenewedPortfolios = (uuids: readonly string[]) => {
  const queryClient = useQueryClient();
  const refreshPortfolios = useRefreshPortfolios();
  const renew = () => void refreshPortfolios(uuids).catch(Logger.error);

  useRefetchFromBackgroundWhenConnected(renew);
  useRefetchOnNewDay(() => {
    renew();
    // After a split, older prices are of other units.
    renewInstruments(queryClient).catch(Logger.error);
  });
};
