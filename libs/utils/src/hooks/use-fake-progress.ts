import { useEffect, useState } from 'react';

const STEP = 0.02;
const TOLERANCE = 0.5;

/** A simulated progress that grows by itself up to `percent`, first fast, then slowly. */
export const useFakeProgress = ({
  percent,
  interval = 50,
}: {
  percent: number;
  interval?: number;
}): number => {
  const [progress, setProgress] = useState(0);
  const isFinished = percent - progress < TOLERANCE;
  useEffect(() => {
    if (isFinished) return;
    const advance = () => setProgress((current) => current + (percent - current) * STEP);
    const timer = setInterval(advance, interval);
    return () => clearInterval(timer);
  }, [percent, interval, isFinished]);
  return isFinished ? percent : progress;
};
