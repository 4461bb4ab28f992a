export const getPercent = (percent: number) => Math.min(percent, 100);

/** The position of the fill in the first render. */
export const getInitialPercent = (percent: number, initial: boolean, reverse: boolean) => {
  if (!initial) return getPercent(percent);
  return reverse ? 100 : 0;
};
