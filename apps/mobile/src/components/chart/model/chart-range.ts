import { formatBerlinTime, getBerlinDay, MINUTE, setBerlinTime } from '@korvane/instruments';
import { TimeseriesPeriod } from '@korvane/utils';
import { type Series, toTime } from './point';

/** Start and end time of a chart, or two empty strings if they aren't known. */
export type ChartRange = readonly [start: string, end: string];

type TimeseriesRange = readonly [first?: string, last?: string];

export const getTimeseriesRange = (timeseries: Series): TimeseriesRange => [
  timeseries[0]?.timestamp,
  timeseries.at(-1)?.timestamp,
];

type Options = {
  period: TimeseriesPeriod;
  timeseriesRange: TimeseriesRange;
  hasCryptoData?: boolean;
};

/** The chart of a single day leaves space for the rest of the day. */
export const getChartRange = ({
  period,
  timeseriesRange: [first = '', last = ''],
  hasCryptoData = false,
}: Options): ChartRange => {
  const start = toTime(first);
  let end = toTime(last);
  if (!start || !end) return ['', ''];

  if (start === end) end += 5 * MINUTE;
  const isOneDay = getBerlinDay(start) === getBerlinDay(end);
  if (period !== TimeseriesPeriod.INTRADAY || !isOneDay) return format(start, end);
  return hasCryptoData
    ? format(setBerlinTime(start, 0, 0), setBerlinTime(end, 23, 59))
    : format(start, setBerlinTime(end, 23, 0));
};

const format = (start: number, end: number): ChartRange => [
  formatBerlinTime(start),
  formatBerlinTime(end),
];
