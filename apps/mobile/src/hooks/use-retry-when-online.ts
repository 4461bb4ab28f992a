import { useDynamicEffect } from '@korvane/utils';
import { useIsOnline } from './use-is-online';

/** Nobody has to ask again by hand for what only the network was missing for. */
export const useRetryWhenOnline = (retry: () => void, isFailed = true) => {
  const isOnline = useIsOnline();
  useDynamicEffect(() => {
    if (isOnline && isFailed) retry();
  }, [isOnline]);
};
