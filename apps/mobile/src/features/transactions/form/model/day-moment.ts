import { type ConfigType, dayjs, getDayMoments, isDayMoment } from '@korvane/utils';

/** The timestamp that stands for a whole day. */
export const getDayMoment = (time: ConfigType) => {
  const now = Date.now();
  return getDayMoments(time).find((moment) => moment <= now) ?? now;
};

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
