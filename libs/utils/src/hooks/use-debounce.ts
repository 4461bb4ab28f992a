import { useEffect, useEffectEvent, useState } from 'react';

const USUAL_DELAY = 300;

/**
 * The value once it has stayed unchanged for the delay. The function is told of each such value,
 * the first one included.
 */
export const useDebounce = <T>(
  value: T,
  onSettled?: (value: T) => void,
  { delay = USUAL_DELAY }: { delay?: number } = {},
): T => {
  const [settled, setSettled] = useState(() => value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);

  const tell = useEffectEvent(() => onSettled?.(settled));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new value is the occasion.
  useEffect(() => tell(), [settled]);
  return settled;
};

export const useDebouncedValue = <T>(value: T): T => useDebounce(value);
