import { useEffect, useEffectEvent, useRef } from 'react';

/** So many milliseconds is an answer as good as new. */
const FRESH_FOR = 10_000;

/**
 * Tabs keep what was opened in them. Asks again when it comes back into sight, as it would have asked
 * if it were new: something may have been changed on another device.
 */
export const useRefetchWhenReopened = (isInSight: boolean, refetch: () => void) => {
  const askedAt = useRef(0);
  const refetchIfOld = useEffectEvent(() => {
    if (Date.now() - askedAt.current < FRESH_FOR) return;
    askedAt.current = Date.now();
    refetch();
  });
  useEffect(() => {
    // What is new asks by itself.
    askedAt.current = Date.now();
  }, []);
  useEffect(() => {
    if (isInSight) refetchIfOld();
  }, [isInSight]);
};
