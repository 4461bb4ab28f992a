import { useCallback, useEffect, useRef } from 'react';

/** Holds the handle of a pending timer beside the function that cancels it; it goes with the component. */
export const useTimer = () => {
  const timer = useRef<ReturnType<typeof setTimeout> | number>(undefined);
  // Callers name it as a dependency, so it stays the same.
  const cancel = useCallback(() => clearTimeout(timer.current), []);
  useEffect(() => cancel, [cancel]);
  return [timer, cancel] as const;
};
