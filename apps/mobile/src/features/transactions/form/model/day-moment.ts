import { type ConfigType, dayjs } from '@korvane/utils';

/*
 * Users usually enter the day of a trade but not its time. All transactions of such a day get the
 * same timestamp, so that their order doesn't depend on when they were entered.
 */

const HOUR_MS = 3_600_000;
/** The time picker has no seconds, so a timestamp with this second has no chosen time. */
const MARK_MS = 1000;

const getMoments = (time: ConfigType) => {
  const day = dayjs(time);
  const greenwich = Date.UTC(day.year(), day.month(), day.date());
  return [
    // 10:00 UTC has the same date in all time zones from Honolulu to Auckland.
    greenwich + 10 * HOUR_MS,
    // If that is still in the future, midnight UTC has the same date from London eastwards.
    greenwich,
    // Otherwise the start of the day in the user's time zone is used.
    day.startOf('day').valueOf(),
  ]
    .map((moment) => moment + MARK_MS)
    .filter((moment) => day.isSame(moment, 'day'));
};

/** The timestamp that stands for a whole day. */
export const getDayMoment = (time: ConfigType) => {
  const now = Date.now();
  return getMoments(time).find((moment) => moment <= now) ?? now;
};

export const isDayMoment = (time: number) => getMoments(time).includes(time);

/** If no time was chosen, the end of the day counts; for today, the present. */
export const getEffectiveTime = (timestamp: number) => {
  const time = dayjs(timestamp);
  return isDayMoment(timestamp) ? dayjs(Math.min(time.endOf('day').valueOf(), Date.now())) : time;
};

/** Changes the day and keeps the time, if one was chosen. */
export const changeDay = (former: number, chosen: number) =>
  isDayMoment(former) ? getDayMoment(chosen) : chosen;

/** Changes the time and keeps the day. */
export const changeTime = (former: number, chosen: number) => {
  const time = dayjs(chosen);
  return dayjs(former).hour(time.hour()).minute(time.minute()).startOf('minute').valueOf();
};
