interface Dated {
  /**
   * Starts with a calendar date. It's read as text, because a `Date` would shift with the time
   * zone.
   */
  date: string;
}

/** The quarter counts from 1, the month from 0. */
export const getQuotePeriods = ({ date }: Dated) => {
  const month = Number(date.slice(5, 7)) - 1;
  return { year: Number(date.slice(0, 4)), quarter: Math.floor(month / 3) + 1, month };
};

/** Every year from the first point to the last. */
export const getYears = (series: readonly Dated[]): number[] => {
  const [first, last] = [series[0], series.at(-1)];
  if (!first || !last) return [];
  const start = getQuotePeriods(first).year;
  const count = getQuotePeriods(last).year - start + 1;
  return Array.from({ length: count }, (_, index) => start + index);
};

export const getQuarters = () => [1, 2, 3, 4];
export const getMonths = () => Array.from({ length: 12 }, (_, month) => month);
