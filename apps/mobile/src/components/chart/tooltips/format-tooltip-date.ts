import { dayjs, formatDate, type Nullish, TimeseriesPeriod } from '@korvane/utils';

/** Periods whose points are days. */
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

/** The exchange that the prices of a day come from. */
export const getExchangeName = (period: TimeseriesPeriod, hasCryptoData: boolean) =>
  period === TimeseriesPeriod.INTRADAY && !hasCryptoData ? 'LSX' : '';
