import { useEffect, useEffectEvent, useRef } from 'react';

/** Data isn't fetched again within this time. */
const FRESH_MS = 10_000;

/**
 * Fetches again when a screen becomes visible again. Tabs keep their screens, and another device
 * may have changed the data since.
 */
export const useRefetchWhenReopened = (isVisible: boolean, refetch: () => void) => {
  const fetchedAt = useRef(0);
  const refetchIfOld = useEffectEvent(() => {
    if (Date.now() - fetchedAt.current < FRESH_MS) return;
    fetchedAt.current = Date.now();
    refetch();
  });
  useEffect(() => {
    // A new screen fetches its data by itself.
    fetchedAt.current = Date.now();
  }, []);
  useEffect(() => {
    if (isVisible) refetchIfOld();
  }, [isVisible]);
};
