import { TimeseriesPeriod } from '@korvane/utils';

/** The periods in the order in which the chart offers them, with their keys in "tools". */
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

/**
 * Milliseconds after which the prices of a period are reloaded. Those of longer periods hardly
 * change.
 */
export const REFETCH_INTERVALS_MS: Partial<Record<TimeseriesPeriod, number>> = {
  [TimeseriesPeriod.INTRADAY]: 5 * MINUTE,
  [TimeseriesPeriod.WEEK]: 60 * MINUTE,
  [TimeseriesPeriod.MONTH]: 180 * MINUTE,
};

export const getPollIntervalByPeriod = (period: TimeseriesPeriod) =>
  period === TimeseriesPeriod.INTRADAY ? 5 * MINUTE : 0;
