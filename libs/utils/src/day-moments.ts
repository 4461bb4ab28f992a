import { type ConfigType, dayjs } from './dayjs';

/*
 * Users usually enter the day of a trade but not its time. All transactions of such a day get the
 * same timestamp, so that their order doesn't depend on when they were entered.
 */

const HOUR_MS = 3_600_000;
/** The time picker has no seconds, so a timestamp with this second has no chosen time. */
const MARK_MS = 1000;

/** The timestamps that can stand for the whole day of this time, the best one first. */
export const getDayMoments = (time?: ConfigType) => {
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

export const isDayMoment = (time?: ConfigType) =>
  getDayMoments(time).includes(dayjs(time).valueOf());

/** Whether a stored time was chosen. Dates without a time, as in imports, are read as midnight. */
export const hasTime = (time?: ConfigType) =>
  !isDayMoment(time) && !dayjs(time).isSame(dayjs(time).startOf('day'));
