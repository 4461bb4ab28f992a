import { useEffect, useState } from 'react';

const STEP = 0.02;
const CLOSE_ENOUGH = 0.5;

/** A progress that advances by itself, fast at first, towards `percent` and never past it. */
export const useFakeProgress = ({
  percent,
  interval = 50,
}: {
  percent: number;
  interval?: number;
}): number => {
  const [progress, setProgress] = useState(0);
  const isThere = percent - progress < CLOSE_ENOUGH;
  useEffect(() => {
    if (isThere) return;
    const advance = () => setProgress((current) => current + (percent - current) * STEP);
    const timer = setInterval(advance, interval);
    return () => clearInterval(timer);
  }, [percent, interval, isThere]);
  return isThere ? percent : progress;
};
