import { useRetryWhenOnline } from '@korvane/platform';
import { DashboardFields, useDashboard, useReloadDashboard } from '@korvane/portfolio';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsOnline } from '../../../hooks/use-is-online';
import { useKeepLink } from '../../../navigation/linked-screen';
import { PortfolioState } from './use-portfolio-state';

/**
 * Refetches a portfolio after a failure, at increasing intervals. Returns a function that refetches
 * it at once.
 */
export const usePortfolioRefetch = (uuid: string, state: PortfolioState, maxRetries = 10) => {
  const reload = useReloadDashboard(uuid);
  const isOnline = useIsOnline();
  const isLoading = useDashboard(uuid, DashboardFields.LOADING);
  const [retries] = useState(createRetries);
  useKeepLink(state === PortfolioState.ERROR);

  const forceRefetch = () => void reload();
  const retry = useEffectEvent(forceRefetch);

  // These effects must stay in this order, so that the last one clears the timer of a new page.
  useEffect(() => {
    if (state === PortfolioState.REFETCH || !isOnline) retries.plan(() => retry(), maxRetries);
  }, [state, isOnline, maxRetries, retries]);
  useEffect(() => {
    if (state === PortfolioState.OK && !isLoading) retries.reset();
  }, [state, isLoading, retries]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new portfolio has no retries yet.
  useEffect(() => {
    retries.reset();
    return retries.reset;
  }, [uuid, retries]);
  // Retries without a network don't count.
  useRetryWhenOnline(
    () => {
      retries.reset();
      forceRefetch();
    },
    state === PortfolioState.ERROR || state === PortfolioState.REFETCH,
  );

  return { forceRefetch };
};

const LONGEST_WAIT_MS = 10_000;

const createRetries = () => {
  let count = 0;
  let timer: ReturnType<typeof setTimeout>;
  return {
    plan(task: () => void, limit: number) {
      if (count >= limit) return;
      clearTimeout(timer);
      const wait = Math.min(LONGEST_WAIT_MS, count ** 2 * 150);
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
