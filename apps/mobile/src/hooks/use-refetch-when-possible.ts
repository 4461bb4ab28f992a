import { useEffect, useEffectEvent, useRef } from 'react';

/** Returns a function that fetches again: at once, or as soon as that is possible. */
export const useRefetchWhenPossible = (isPossible: boolean, refetch: () => void) => {
  const isDue = useRef(false);
  const refetchIfDue = useEffectEvent(() => {
    if (!isDue.current || !isPossible) return;
    isDue.current = false;
    refetch();
  });
  useEffect(() => {
    if (isPossible) refetchIfDue();
  }, [isPossible]);
  return () => {
    isDue.current = true;
    refetchIfDue();
  };
};
