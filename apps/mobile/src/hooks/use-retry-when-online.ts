import { useDynamicEffect } from '@korvane/utils';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useIsOnline } from './use-is-online';

/** For so long after a return, requests can still fail because of the time in the background. */
const WAKING_MS = 10_000;

let returnedAt = Number.NEGATIVE_INFINITY;
const retries = new Set<() => void>();
// One listener for all, because each picture of a feed uses the hook.
AppState.addEventListener('change', (state) => {
  if (state !== 'active') return;
  returnedAt = Date.now();
  for (const retry of [...retries]) retry();
});

/**
 * Retries when the network is back, and when the user returns to the application, so that they don't
 * have to. A phone breaks connections in the background, and can report that after the return.
 */
export const useRetryWhenOnline = (retry: () => void, isFailed = true) => {
  const isOnline = useIsOnline();
  const retryIfPossible = useEffectEvent(() => {
    if (isOnline && isFailed) retry();
  });
  useDynamicEffect(() => retryIfPossible(), [isOnline]);
  useEffect(() => {
    if (!isFailed) return;
    const handleReturn = () => retryIfPossible();
    retries.add(handleReturn);
    // The pause grows with the time since the return, so that only a few retries are made.
    const awake = Date.now() - returnedAt;
    const timer = awake < WAKING_MS ? setTimeout(handleReturn, Math.max(500, awake)) : undefined;
    return () => {
      retries.delete(handleReturn);
      clearTimeout(timer);
    };
  }, [isFailed]);
};
