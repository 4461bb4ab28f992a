import { useIsLoggedIn } from '@korvane/auth';
import { renewInstruments } from '@korvane/instruments';
import { useRefreshPortfolios } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Logger, useDynamicEffect } from '@korvane/utils';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../hooks/use-refetch-on-new-day';

/** Refetches an instrument when its data may be outdated. */
export const useRenewedInstrument = (symbol: string) => {
  const client = useQueryClient();
  const refreshPortfolios = useRefreshPortfolios();
  const isLoggedIn = useIsLoggedIn();

  const renew = () => void renewInstruments(client, symbol).catch(Logger.error);
  const renewWithPosition = () => {
    renew();
    // The position is loaded separately from the portfolios.
    refreshPortfolios([]).catch(Logger.error);
  };
  useRefetchFromBackground(renew);
  // A split changes both the price and the units.
  useRefetchOnNewDay(renewWithPosition);
  // After a sign-in, the page shows the user's position and notification settings.
  useDynamicEffect(() => {
    if (isLoggedIn) renewWithPosition();
  }, [isLoggedIn]);
};
