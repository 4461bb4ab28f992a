import { useCallback, useEffect, useRef } from 'react';

/** A ref for a timer, and a function that cancels it. Unmounting the component cancels it, too. */
export const useTimer = () => {
  const timer = useRef<ReturnType<typeof setTimeout> | number>(undefined);
  // Stays the same function, because callers use it as a dependency.
  const cancel = useCallback(() => clearTimeout(timer.current), []);
  useEffect(() => cancel, [cancel]);
  return [timer, cancel] as const;
};
