import { useEffect, useEffectEvent, useState } from 'react';

const SMALL_CHANGE_DELAY_MS = 10_000;

/** Returns the value, but shows changes smaller than `step` only after a delay. */
export const useCalmValue = (value: number | undefined, step: number) => {
  const [shown, setShown] = useState(value);
  const isBehind = value !== shown;
  // Also true if one of them is undefined, because the difference is `NaN` then.
  const isSeen = isBehind && !(Math.abs(Number(value) - Number(shown)) < step);
  if (isSeen) setShown(value);

  const catchUp = useEffectEvent(() => setShown(value));
  useEffect(() => {
    if (!isBehind) return;
    const timer = setTimeout(catchUp, SMALL_CHANGE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isBehind]);
  return shown;
};
