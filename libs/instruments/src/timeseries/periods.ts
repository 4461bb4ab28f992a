import { TimeseriesPeriod } from '@korvane/utils';

/** The periods of a chart in the order of its bar, with their names in "tools". */
export const PERIODS_OPTIONS = [
  { label: 'tools:one_day', value: TimeseriesPeriod.INTRADAY },
  { label: 'tools:one_week', value: TimeseriesPeriod.WEEK },
  { label: 'tools:one_month', value: TimeseriesPeriod.MONTH },
  { label: 'tools:one_ytd', value: TimeseriesPeriod.YTD },
  { label: 'tools:one_year', value: TimeseriesPeriod.YEAR },
  { label: 'tools:alltime_long', value: TimeseriesPeriod.ALLTIME },
] as const;

export const PERIODS = PERIODS_OPTIONS.map(({ value }) => value);

const MINUTE = 60_000;

/** How long the prices of a period stay fresh; the others barely change while one looks at them. */
export const REFETCH_INTERVALS: Partial<Record<TimeseriesPeriod, number>> = {
  [TimeseriesPeriod.INTRADAY]: 5 * MINUTE,
  [TimeseriesPeriod.WEEK]: 60 * MINUTE,
  [TimeseriesPeriod.MONTH]: 180 * MINUTE,
};

export const getPollIntervalByPeriod = (period: TimeseriesPeriod) =>
  period === TimeseriesPeriod.INTRADAY ? 5 * MINUTE : 0;
