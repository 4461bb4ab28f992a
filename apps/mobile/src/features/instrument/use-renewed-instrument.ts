import { useIsLoggedIn } from '@korvane/auth';
import { renewInstruments } from '@korvane/instruments';
import { useRefreshPortfolios } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { Logger, useDynamicEffect } from '@korvane/utils';
import { useRefetchFromBackground } from '../../hooks/use-refetch-from-background';
import { useRefetchOnNewDay } from '../../hooks/use-refetch-on-new-day';

/** Asks anew for what is shown of an instrument when that may have become another. */
export const useRenewedInstrument = (symbol: string) => {
  const client = useQueryClient();
  const refreshPortfolios = useRefreshPortfolios();
  const isLoggedIn = useIsLoggedIn();

  const renew = () => void renewInstruments(client, symbol).catch(Logger.error);
  const renewWithPosition = () => {
    renew();
    // What is held of one instrument isn't part of any portfolio's page.
    refreshPortfolios([]).catch(Logger.error);
  };
  useRefetchFromBackground(renew);
  // After a split, there are more units at a lower price.
  useRefetchOnNewDay(renewWithPosition);
  // Whoever signs in on this page has a position and a bell of their own.
  useDynamicEffect(() => {
    if (isLoggedIn) renewWithPosition();
  }, [isLoggedIn]);
};
