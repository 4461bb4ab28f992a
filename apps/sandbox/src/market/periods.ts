import { addMonths, dayNumber, dayText } from '../calendar.ts';

/** The day whose close is the baseline of a chart's period. */
export const BASELINES = new Map<string, (today: number) => number>(
  Object.entries({
    intraday: (today) => today - 1,
    week: (today) => today - 7,
    month: (today) => addMonths(today, -1),
    year: (today) => addMonths(today, -12),
    ytd: (today) => dayNumber(`${dayText(today).slice(0, 4)}-01-01`) - 1,
    all: () => Number.NEGATIVE_INFINITY,
  }),
);
