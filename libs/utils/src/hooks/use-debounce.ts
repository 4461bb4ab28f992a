import { useEffect, useEffectEvent, useState } from 'react';

const DEFAULT_DELAY_MS = 300;

/**
 * Returns a value after it has stayed unchanged for the delay. `onSettled` receives each such
 * value, including the first one.
 */
export const useDebounce = <T>(
  value: T,
  onSettled?: (value: T) => void,
  { delay = DEFAULT_DELAY_MS }: { delay?: number } = {},
): T => {
  const [settled, setSettled] = useState(() => value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);

  const notify = useEffectEvent(() => onSettled?.(settled));
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new value.
  useEffect(() => notify(), [settled]);
  return settled;
};

export const useDebouncedValue = <T>(value: T): T => useDebounce(value);
