import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { network } from './network';

/** For so long after a return, requests can still fail because of the time away. */
const WAKING_MS = 10_000;

let returnedAt = Number.NEGATIVE_INFINITY;
let timer: ReturnType<typeof setTimeout> | undefined;
/** Of all components, in the order in which they were mounted. */
const retries = new Set<() => void>();

const retryAll = async () => {
  clearTimeout(timer);
  timer = undefined;
  if (!network.isOnline()) return;
  for (const retry of [...retries]) {
    if (retries.has(retry)) retry();
    // If this has loaded a whole screen again, the failures within are unmounted before their turn.
    await null;
  }
};

/** The pause grows with the time since the return, so that only a few retries are made. */
const retrySoon = () => {
  const awake = Date.now() - returnedAt;
  if (awake < WAKING_MS) timer ??= setTimeout(retryAll, Math.max(500, 3 * awake));
};

const handleChange = () => {
  if (AppState.currentState !== 'active' || !network.isOnline()) return;
  returnedAt = Date.now();
  retryAll();
};
// One listener for all, because each query and each picture of a feed uses the hook.
AppState.addEventListener('change', handleChange);
network.subscribe(handleChange);

/**
 * Retries when the network is back, and when the user returns to the application, so that they don't
 * have to. A phone breaks connections in the background, and can report that after the return.
 */
export const useRetryWhenOnline = (retry: () => void, isFailed = true) => {
  const retryIfFailed = useEffectEvent(() => {
    if (isFailed) retry();
  });
  useEffect(() => {
    const handleReturn = () => retryIfFailed();
    retries.add(handleReturn);
    return () => void retries.delete(handleReturn);
  }, []);
  useEffect(() => {
    if (isFailed) retrySoon();
  }, [isFailed]);
};
