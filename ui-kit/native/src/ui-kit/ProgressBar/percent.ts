export const getPercent = (percent: number) => Math.min(percent, 100);

/** Where the bar stands when it is first drawn. */
export const getInitialPercent = (percent: number, initial: boolean, reverse: boolean) => {
  if (!initial) return getPercent(percent);
  return reverse ? 100 : 0;
};
