import { dayNumber } from '../calendar.ts';
import type { Split } from '../market/instrument.ts';

export interface DatedSplit extends Split {
  day: number;
}

/** The splits after one day up to another, the oldest first. */
export function splitsBetween(
  splits: readonly Split[] | undefined,
  after: number,
  until: number,
): DatedSplit[] {
  return (splits ?? [])
    .map((split) => ({ ...split, day: dayNumber(split.start_date) }))
    .filter(({ day }) => day > after && day <= until)
    .sort((one, other) => one.day - other.day);
}
