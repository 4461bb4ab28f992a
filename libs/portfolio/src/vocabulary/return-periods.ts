import { ReturnPeriod } from '@korvane/settings';

/** The translation keys of the return periods in the list of positions. */
export const TIMESPAN_FILTER_LOCALES = {
  [ReturnPeriod.ALLTIME]: 'dashboard:positions_timespan_alltime',
  [ReturnPeriod.INTRADAY]: 'dashboard:positions_timespan_intraday',
};
