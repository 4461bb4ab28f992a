import { renewInstruments, useNewDay } from '@korvane/instruments';
import { useRefreshPortfolios } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useIsOnline } from '../../hooks/use-is-online';
import { useRefetchFromBackgroundWhenConnected } from '../../hooks/use-refetch-from-background';

/** Renews the portfolios after a long absence, and when a new day has begun. */
export const useRenewedPortfolios = (uuids: readonly string[]) => {
  const queryClient = useQueryClient();
  const refreshPortfolios = useRefreshPortfolios();
  const isFocused = useIsFocused();
  const isOnline = useIsOnline();
  const renew = () => void refreshPortfolios(uuids).catch(Logger.error);

  useRefetchFromBackgroundWhenConnected(renew);
  useNewDay(
    () => {
      renew();
      // After a split, older prices are of other units.
      renewInstruments(queryClient).catch(Logger.error);
    },
    { isPossible: isFocused && isOnline },
  );
};
