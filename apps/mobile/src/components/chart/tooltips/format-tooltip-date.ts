import { dayjs, formatDate, type Nullish, TimeseriesPeriod } from '@korvane/utils';

/** Periods with one point a day. */
const LONG_PERIODS: TimeseriesPeriod[] = [TimeseriesPeriod.ALLTIME, TimeseriesPeriod.YEAR];

export const formatTooltipDate = (
  timestamp: string,
  period: TimeseriesPeriod,
  live: boolean | Nullish,
  language?: string,
) => {
  if (live) return 'Live';
  if (LONG_PERIODS.includes(period)) return formatDate(timestamp, 'date', language);
  return `${dayjs(timestamp).format('H:mm')}, ${formatDate(timestamp, 'day', language)}`;
};

/** The exchange of the prices in a chart of one day. */
export const getExchangeName = (period: TimeseriesPeriod, hasCryptoData: boolean) =>
  period === TimeseriesPeriod.INTRADAY && !hasCryptoData ? 'LSX' : '';
