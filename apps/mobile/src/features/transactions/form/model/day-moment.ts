import { type ConfigType, dayjs } from '@korvane/utils';

/*
 * Most people name the day of a trade and not its hour. What they enter for a day carries one moment
 * of it, so that the order of typing says nothing about the order of trades.
 */

const HOUR = 3_600_000;
/** Nobody can choose a second, so this one tells that no time was chosen. */
const MARK = 1000;

const getMoments = (time: ConfigType) => {
  const day = dayjs(time);
  const greenwich = Date.UTC(day.year(), day.month(), day.date());
  return [
    // This has one date from Honolulu to Auckland, so it holds for travellers and servers, too.
    greenwich + 10 * HOUR,
    // Today that may be still to come. Then it is a moment with the same date from London eastwards,
    greenwich,
    // or else the one with which the day began here.
    day.startOf('day').valueOf(),
  ]
    .map((moment) => moment + MARK)
    .filter((moment) => day.isSame(moment, 'day'));
};

/** What stands for the whole day around a time. */
export const getDayMoment = (time: ConfigType) => {
  const now = Date.now();
  return getMoments(time).find((moment) => moment <= now) ?? now;
};

export const isDayMoment = (time: number) => getMoments(time).includes(time);

/** Another day was chosen for an entry, which keeps its time if it has one. */
export const changeDay = (former: number, chosen: number) =>
  isDayMoment(former) ? getDayMoment(chosen) : chosen;

/** A time was chosen, on whatever day. */
export const changeTime = (former: number, chosen: number) => {
  const time = dayjs(chosen);
  return dayjs(former).hour(time.hour()).minute(time.minute()).startOf('minute').valueOf();
};
