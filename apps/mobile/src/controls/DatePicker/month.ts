import type { Dayjs } from '@korvane/utils';
import { range } from 'es-toolkit/math';

/**
 * Six weeks, starting on a Monday. They are enough for every month, so that the calendar always has
 * the same height.
 */
export const getWeeks = (month: Dayjs): Dayjs[][] => {
  const first = month.startOf('month');
  const monday = first.subtract((first.day() + 6) % 7, 'day');
  return range(6).map((week) => range(7).map((day) => monday.add(week * 7 + day, 'day')));
};

/** The day that each key moves to. */
export const STEPS: Record<string, ((day: Dayjs) => Dayjs) | undefined> = {
  ArrowLeft: (day) => day.subtract(1, 'day'),
  ArrowRight: (day) => day.add(1, 'day'),
  ArrowUp: (day) => day.subtract(1, 'week'),
  ArrowDown: (day) => day.add(1, 'week'),
  PageUp: (day) => day.subtract(1, 'month'),
  PageDown: (day) => day.add(1, 'month'),
};

/** The given day at the same time of day as `time`, but not after `maxDate`. */
export const moveToDay = (day: Dayjs, time: Dayjs, maxDate: Dayjs | undefined) => {
  const moved = day.hour(time.hour()).minute(time.minute()).second(time.second());
  return maxDate?.isBefore(moved) ? maxDate : moved;
};
