import { DashboardFields, useDashboard, useReloadDashboard } from '@korvane/portfolio';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsBackground } from '../../../hooks/use-is-background';
import { useIsOnline } from '../../../hooks/use-is-online';
import { useRetryWhenOnline } from '../../../hooks/use-retry-when-online';
import { useKeepLink } from '../../../navigation/linked-screen';
import { PortfolioState } from './use-portfolio-state';

/**
 * Asks again for a portfolio that could not be renewed, after longer and longer waits. Gives a
 * function that asks at once.
 */
export const usePortfolioRefetch = (uuid: string, state: PortfolioState, maxRetries = 10) => {
  const reload = useReloadDashboard(uuid);
  const isOnline = useIsOnline();
  const isReturned = useIsBackground();
  const isLoading = useDashboard(uuid, DashboardFields.LOADING);
  const [retries] = useState(createRetries);
  useKeepLink(state === PortfolioState.ERROR);

  const forceRefetch = () => void reload();
  const retry = useEffectEvent(forceRefetch);

  // Their order counts: a new page begins without a timer.
  useEffect(() => {
    if (state === PortfolioState.REFETCH || !isOnline) retries.plan(() => retry(), maxRetries);
  }, [state, isOnline, maxRetries, retries]);
  useEffect(() => {
    if (state === PortfolioState.OK && !isLoading) retries.reset();
  }, [state, isLoading, retries]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another portfolio is another page.
  useEffect(() => {
    retries.reset();
    return retries.reset;
  }, [uuid, retries]);
  // The cause may be gone when the application is opened again.
  const retryFailed = useEffectEvent(() => {
    if (state === PortfolioState.ERROR) forceRefetch();
  });
  useEffect(() => {
    if (isReturned) retryFailed();
  }, [isReturned]);
  // What was tried without a network doesn't count.
  useRetryWhenOnline(
    () => {
      retries.reset();
      forceRefetch();
    },
    state === PortfolioState.ERROR || state === PortfolioState.REFETCH,
  );

  return { forceRefetch };
};

const LONGEST_WAIT = 10_000;

const createRetries = () => {
  let count = 0;
  let timer: ReturnType<typeof setTimeout>;
  return {
    plan(task: () => void, limit: number) {
      if (count >= limit) return;
      clearTimeout(timer);
      const wait = Math.min(LONGEST_WAIT, count ** 2 * 150);
      timer = setTimeout(() => {
        count += 1;
        task();
      }, wait);
    },
    reset() {
      clearTimeout(timer);
      count = 0;
    },
  };
};
