import { useDynamicEffect } from '@korvane/utils';
import { useIsOnline } from './use-is-online';

/** Retries when the network is back, so that the user doesn't have to. */
export const useRetryWhenOnline = (retry: () => void, isFailed = true) => {
  const isOnline = useIsOnline();
  useDynamicEffect(() => {
    if (isOnline && isFailed) retry();
  }, [isOnline]);
};
