import { useEffect, useEffectEvent, useState } from 'react';

const REST = 10_000;

/**
 * Follows a value at once where the difference can be seen, which is from `step` on, and else now and
 * then.
 */
export const useCalmValue = (value: number | undefined, step: number) => {
  const [shown, setShown] = useState(value);
  const isBehind = value !== shown;
  // Also where either is missing.
  const isSeen = isBehind && !(Math.abs(Number(value) - Number(shown)) < step);
  if (isSeen) setShown(value);

  const catchUp = useEffectEvent(() => setShown(value));
  useEffect(() => {
    if (!isBehind) return;
    const timer = setTimeout(catchUp, REST);
    return () => clearTimeout(timer);
  }, [isBehind]);
  return shown;
};
