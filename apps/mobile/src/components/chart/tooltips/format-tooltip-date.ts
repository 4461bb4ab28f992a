import { dayjs, type Nullish, TimeseriesPeriod } from '@korvane/utils';

const DateFormat = { max: 'DD. MMM YYYY', default: 'H:mm, DD. MMM' };

/** Periods whose points are days. */
const LONG_PERIODS: TimeseriesPeriod[] = [TimeseriesPeriod.ALLTIME, TimeseriesPeriod.YEAR];

export const formatTooltipDate = (
  timestamp: string,
  period: TimeseriesPeriod,
  live: boolean | Nullish,
) =>
  live
    ? 'Live'
    : dayjs(timestamp).format(LONG_PERIODS.includes(period) ? DateFormat.max : DateFormat.default);

/** The exchange that the prices of a day come from. */
export const getExchangeName = (period: TimeseriesPeriod, hasCryptoData: boolean) =>
  period === TimeseriesPeriod.INTRADAY && !hasCryptoData ? 'LSX' : '';
