/** The period that a chart shows. */
export const TimeseriesPeriod = {
  INTRADAY: 'intraday',
  WEEK: 'week',
  MONTH: 'month',
  YEAR: 'year',
  ALLTIME: 'all',
  YTD: 'ytd',
} as const;
export type TimeseriesPeriod = (typeof TimeseriesPeriod)[keyof typeof TimeseriesPeriod];
